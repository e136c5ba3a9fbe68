namespace Quorin.Tests;

public sealed class ParticlesTests : EngineTest
{
    static Particles Make(ParticleStyle style) => new SceneObject("Effect").Add(new Particles { Style = style });

    [Fact]
    public void TheyAppearAtTheirRateAndDieOutAfterStopping()
    {
        var smoke = Make(new() { Rate = 20, Life = new(0.5f, 0.5f) });
        Frames(120);
        Assert.InRange(smoke.Count, 8, 11);

        smoke.Stop();
        Frames(15);
        Assert.InRange(smoke.Count, 1, 7);
        Frames(20);
        Assert.Equal(0, smoke.Count);
    }

    [Fact]
    public void ABurstComesOnceAndOnlyWhenPlayed()
    {
        var splash = Make(new() { Rate = 0, Burst = 12, Loops = false, Seconds = 0.2f, PlaysOnEnable = false, Life = new(5, 5) });
        Frames(5);
        Assert.Equal(0, splash.Count);

        splash.Play();
        Frames(30);
        Assert.Equal(12, splash.Count);
        Assert.False(splash.IsPlaying);
    }

    [Fact]
    public void EffectsLeaveSharedChanceAlone()
    {
        Random.Shared.Seed(7);
        var expected = new Random(7).Next();
        Make(new() { Rate = 100 });
        Frames(30);
        Assert.Equal(expected, Random.Shared.Next());
    }

    [Fact]
    public void RainEndsAtTheRoof()
    {
        new SceneObject("Roof") { Position = new(0, -2, 0) }.Add(new BoxCollider { Size = new(10, 0.1f, 10) });
        var rain = new ParticleStyle { Shape = ParticleShape.Box, Burst = 20, Rate = 0, Loops = false, Speed = new(-10, -10), Life = new(5, 5) };
        var (stopped, free) = (Make(rain with { StopsAt = LayerMask.All }), Make(rain));
        Frames(30);
        Assert.Equal((0, 20), (stopped.Count, free.Count));
    }
}
