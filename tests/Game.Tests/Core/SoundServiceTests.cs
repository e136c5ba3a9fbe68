namespace Quorin.Tests;

public sealed class SoundServiceTests : IDisposable
{
    const string Click = "event:/UI/ui_click";

    readonly AudioManager sounds;

    public SoundServiceTests()
    {
        GameLoop.Reset();
        Audio.Define(SoundTable.All);
        sounds = new SceneObject("Sounds").Add<AudioManager>();
    }

    public void Dispose()
    {
        Audio.Mixer = null;
        GameLoop.Reset();
    }

    [Fact]
    public void APathHasOneSoundAndEachObjectOneOfItsOwn()
    {
        var (torch, oven) = (new SceneObject("Torch"), new SceneObject("Oven"));
        Assert.Same(sounds.Play(Click), sounds.Play(Click));
        var (ofTorch, ofOven) = (sounds.Play(torch, Click), sounds.Play(oven, Click));
        Assert.NotSame(ofTorch, ofOven);

        sounds.StopAll(torch, AudioManager.Immediately);
        Assert.False(ofTorch.IsPlaying);
        Assert.True(ofOven.IsPlaying);

        LiveObject.DestroyNow(oven);
        Assert.False(ofOven.IsValid);
    }

    [Fact]
    public void WhatThePlayerHearsAtHisEarDoesNotStayWhereItWasPlacedBefore()
    {
        const string drop = "event:/Drop";
        var tone = new SoundLayer(1, -20, static (sound, _) => sound.Add(Sources.Tone(1, 440)));
        Audio.Define([new SoundEvent(drop, tone)]);
        using var mixer = new Mixer();
        Audio.Mixer = mixer;
        Assert.True(SpinWait.SpinUntil(() => mixer.Clips.Find(tone, 0, false) is not null, 10_000));

        sounds.PlayAtPosition(drop, new Vector3(200, 0, 0));
        Assert.Equal(0, Loudest());
        sounds.Play(drop);
        Assert.InRange(Loudest(), 0.05f, 1);

        float Loudest()
        {
            var frames = new float[2000];
            mixer.Mix(frames);
            return frames.Max();
        }
    }

    [Theory]
    [InlineData(0.5f, 0.5f, 0.2f, 0.5f, AudioManager.TerrainSoundType.Grass)]
    [InlineData(0.2f, 0.2f, 0.2f, 0.3f, AudioManager.TerrainSoundType.Stone)]
    [InlineData(0.1f, 0.4f, 0.4f, 0f, AudioManager.TerrainSoundType.Default)]
    public void TheStrongestLayerOfTheGroundSounds(float r, float g, float b, float a, AudioManager.TerrainSoundType expected)
    {
        var ground = new Material("Island");
        ground.Set("_V_T2M_Splat1", new Texture(1, 1, name: "Grassy_cliff"));
        ground.Set("_V_T2M_Splat2", new Texture(1, 1, name: "Snow"));
        ground.Set("_V_T2M_Splat4", new Texture(1, 1, name: "Ground"));

        Assert.Equal(expected, sounds.GetTerrainSoundType(new(r, g, b, a), ground));
    }
}
