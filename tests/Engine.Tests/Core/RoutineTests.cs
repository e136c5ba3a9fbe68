using System.Collections;

namespace Quorin.Tests;

public sealed class RoutineTests : EngineTest
{
    sealed class Host : Component;

    readonly List<string> steps = [];
    readonly Host host;

    public RoutineTests() => host = new SceneObject("host").Add<Host>();

    [Fact]
    public void ItRunsAtOnceToItsFirstWaitAndEveryWaitCostsAFrame()
    {
        IEnumerator Nothing() { yield break; }
        IEnumerator Body()
        {
            steps.Add("begun");
            yield return Wait.Seconds(0);
            steps.Add("waited");
            yield return Nothing();
            steps.Add("nested");
        }
        host.Run(Body());
        Assert.Equal(["begun"], steps);
        Frames(1);
        Assert.Equal("waited", steps[^1]);
        Frames(1);
        Assert.Equal("nested", steps[^1]);
    }

    [Fact]
    public void StoppedFromInsideItFinishesItsSegment()
    {
        Routine? self = null;
        IEnumerator Body()
        {
            yield return null;
            host.Stop(self);
            steps.Add("rest of the segment");
            yield return null;
            steps.Add("never");
        }
        self = host.Run(Body());
        Frames(4);
        Assert.Equal(["rest of the segment"], steps);
    }

    [Fact]
    public void AFailureReleasesWhoeverWaits()
    {
        IEnumerator Bad()
        {
            yield return null;
            throw new InvalidOperationException("bad");
        }
        IEnumerator Patient()
        {
            var bad = host.Run(Bad());
            yield return bad;
            steps.Add($"failed {bad.Failed}");
            yield return Bad();
            steps.Add("went on");
        }
        host.Run(Patient());
        Frames(8);
        Assert.Equal(["failed True", "went on"], steps);
    }

    [Fact]
    public void DeactivationEndsRoutinesButNotDelayedCalls()
    {
        IEnumerator Body()
        {
            yield return Wait.Seconds(0.1f);
            steps.Add("routine");
        }
        host.Run(Body());
        host.After(0.1f, () => steps.Add("call"));
        host.After(0.1f, () => steps.Add("cancelled"), "id");
        host.CancelAfter("id");
        host.Object.Active = false;
        Frames(20);
        Assert.Equal(["call"], steps);
    }

    [Fact]
    public void ATestThatThrowsEndsOnlyTheBodyThatWaitsForIt()
    {
        IEnumerator Bad()
        {
            yield return Wait.Until(() => throw new InvalidOperationException("test"));
            steps.Add("never");
        }
        IEnumerator Caller()
        {
            yield return Bad();
            steps.Add("went on");
        }
        var routine = host.Run(Caller());
        Frames(5);
        Assert.Equal(["went on"], steps);
        Assert.True(routine is { Done: true, Failed: true });
    }
}
