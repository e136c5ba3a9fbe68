namespace Quorin.Tests;

public sealed class LifeCycleTests : EngineTest
{
    static readonly List<string> calls = [];

    public LifeCycleTests() => calls.Clear();

    class Diary : Component
    {
        public Action<string>? Also;

        void Write(string what)
        {
            calls.Add($"{Object.Name}.{what}");
            Also?.Invoke(what);
        }

        protected override void OnCreated() => Write("created");
        protected override void OnEnabled() => Write("enabled");
        protected override void OnStarted() => Write("started");
        protected override void OnFrame() => Write("frame");
        protected override void OnDisabled() => Write("disabled");
        protected override void OnDestroyed() => Write("destroyed");
    }

    [FrameOrder(-1)]
    sealed class EarlyDiary : Diary;

    [Fact]
    public void CallbacksRunInOrderAndInsideTheCallThatCausesThem()
    {
        var o = new SceneObject("a") { Active = false };
        o.Add<Diary>();
        Assert.Empty(calls);

        o.Active = true;
        Assert.Equal(["a.created", "a.enabled"], calls);

        Frames(1);
        o.Active = false;
        o.Active = true;
        LiveObject.Destroy(o);
        Assert.Equal(["a.created", "a.enabled", "a.started", "a.frame", "a.disabled", "a.enabled"], calls);

        calls.Clear();
        Frames(1);
        Assert.Equal(["a.frame", "a.disabled", "a.destroyed"], calls);
        Assert.True(o == null);
        Assert.False(o.IsAlive());
    }

    [Fact]
    public void FrameOrderDecidesWhoComesFirst()
    {
        new SceneObject("late").Add<Diary>();
        new SceneObject("early").Add<EarlyDiary>();
        Frames(1);
        Assert.True(calls.IndexOf("early.frame") < calls.IndexOf("late.frame"));
    }

    [Fact]
    public void SwitchingAndDestroyingInsideCallbacksKeepsThemPaired()
    {
        var parent = new SceneObject("p") { Active = false };
        var child = new SceneObject("c", parent);
        parent.Add(new Diary { Also = what => { if (what == "enabled") child.Active = false; } });
        child.Add<Diary>();
        parent.Active = true;
        Assert.Equal(["p.created", "p.enabled"], calls);

        calls.Clear();
        var shy = new SceneObject("s");
        shy.Add(new Diary { Also = what => { if (what == "enabled") shy.Active = false; } });
        Frames(2);
        Assert.Equal(["s.created", "s.enabled", "s.disabled"], calls.Where(c => c[0] == 's'));

        var doomed = new SceneObject("d");
        doomed.Add(new Diary { Also = what => { if (what == "frame") LiveObject.DestroyNow(doomed); } });
        Frames(3);
        Assert.Equal(1, calls.Count(c => c == "d.frame"));
        Assert.Contains("d.destroyed", calls);
    }

    [Fact]
    public void AnExceptionEndsOnlyItsCallback()
    {
        new SceneObject("bad").Add(new Diary { Also = what => { if (what == "frame") throw new InvalidOperationException("oh"); } });
        new SceneObject("good").Add<Diary>();
        Frames(2);
        Assert.Equal(2, calls.Count(c => c == "good.frame"));
        Assert.Equal(2, Logged.Count(l => l.Kind == LogKind.Exception));
    }

    [Fact]
    public void AnAssembledObjectIsFinishedBeforeItsFirstCallback()
    {
        var made = Scene.Assemble(() =>
        {
            var o = new SceneObject("t");
            o.Add<Diary>();
            return o;
        });
        Assert.Empty(calls);

        var at = new Vector3(1, 2, 3);
        made.Get<Diary>()!.Also = _ => Assert.Equal(at, made.Position);
        Scene.Release(made, at, Quaternion.Identity);
        Assert.Equal(["t.created", "t.enabled"], calls);
        Assert.Empty(Logged);
    }

    [Fact]
    public void ASceneReplacesAllButWhatIsKept()
    {
        Scene.Define("Sea", () =>
        {
            new SceneObject("one").Add<Diary>();
            new SceneObject("two").Add<Diary>();
        });
        var old = new SceneObject("old");
        var kept = new SceneObject("kept");
        kept.KeepAcrossLoads();

        var load = Scene.LoadAsync("Sea");
        load.AllowActivation = false;
        Frames(3);
        Assert.Equal(0.9f, load.Progress);
        Assert.True(old.IsAlive());

        load.AllowActivation = true;
        Frames(1);
        Assert.True(load.Done);
        Assert.Equal("Sea", Scene.Active.Name);
        Assert.True(old == null);
        Assert.True(kept.IsAlive());
        Assert.Equal(["one.created", "one.enabled", "two.created", "two.enabled", "one.started", "two.started"], calls.Take(6));
    }

    [Fact]
    public void DestructionFromFarewellsEnds()
    {
        var (a, b) = (new SceneObject("a"), new SceneObject("b"));
        a.Add(new Diary { Also = what => { if (what == "destroyed") LiveObject.DestroyNow(b); } });
        b.Add(new Diary { Also = what => { if (what == "destroyed") LiveObject.DestroyNow(a); } });
        b.Add(new Diary { Also = what => { if (what == "disabled") b.Active = true; } });
        calls.Clear();

        LiveObject.DestroyNow(a);
        Assert.Equal(["a.disabled", "a.destroyed", "b.disabled", "b.destroyed", "b.disabled", "b.destroyed"], calls);
        Assert.True(a == null && b == null);
    }

    [Fact]
    public void ObjectsOfASceneFindEachOtherWhenTheyAreCreated()
    {
        EarlyDiary? found = null;
        Scene.Define("Pair", () =>
        {
            new SceneObject("first").Add(new Diary { Also = what => { if (what == "created") found = Scene.Find<EarlyDiary>(); } });
            new SceneObject("second").Add<EarlyDiary>();
        });
        var last = new SceneObject("old");
        last.Add(new Diary { Also = what => { if (what == "destroyed") new SceneObject("orphan").Add<Diary>(); } });
        Scene.Load("Pair").Completed += _ => throw new InvalidOperationException("listener");
        Frames(2);

        Assert.Equal("second", found?.Object.Name);
        Assert.DoesNotContain("orphan.frame", calls);
        Assert.Contains("first.frame", calls);
        Assert.Equal("listener", Logged.Single().Stack.Split('\n')[0].Split(": ")[1].Trim());
    }

    [Fact]
    public void AFixedRateDoesNotCatchUpAfterALongSleep()
    {
        var rate = new FixedRate(30);
        Frames(60);
        Assert.InRange(rate.Steps(), 1, 9);
        var steps = 0;
        for (var i = 0; i < 60; i++)
        {
            Frames(1);
            steps += rate.Steps();
        }
        Assert.InRange(steps, 29, 31);
    }
}
