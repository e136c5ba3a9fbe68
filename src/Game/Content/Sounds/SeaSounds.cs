using static Quorin.Engine.Sources;
using static Quorin.SoundTable;

namespace Quorin;

/// <summary>Sea, weather and the raft itself.</summary>
static class SeaSounds
{
    public static IEnumerable<SoundEvent> All =>
    [
        Weather,
        Around("event:/Ambience/emb_ambient", 23, -38, (s, r) => Surf(s, r, 420, 0.14f)),
        Loop("event:/Ambience/emb_water", 17, -32, Lapping).Carrying(2.5f, 22),
        Loop("event:/Ambience/emb_raft", 29, -37, (s, r) => Creaks(s, r, 11)).Carrying(5, 30),
        Once("event:/Ambience/emb_thunder", 9, -17, Thunder, 3) with { IsEverywhere = true, FadeOut = 2 },
        Once("event:/Environment/env_lightning", 4, -15, Lightning, 2).Carrying(40, 400),
        Around("event:/Ambience/island_day", 31, -35, IslandDay),
        Around("event:/Ambience/island_night", 19, -37, IslandNight),
    ];

    /// <summary>Wind runs from 1, a fair day, to 6; rain from 1, none, to 8.5.</summary>
    static SoundEvent Weather => new("event:/Ambience/emb_weather",
        new SoundLayer(19, -33, (s, r) => Wind(s, r, 330, 0.25f)) { IsWide = true, Parameter = "wt_WIND", Gain = wind => 0.35f + Rise(wind, 0, 5) },
        new SoundLayer(13, -25, (s, r) => Wind(s, r, 620, 0.5f)) { IsWide = true, Parameter = "wt_WIND", Gain = wind => Rise(wind, 2, 7) },
        new SoundLayer(11, -30, (s, r) => Rain(s, r, 240)) { IsWide = true, Parameter = "wt_RAIN", Gain = rain => Rise(rain, 1, 3.5f) },
        new SoundLayer(9, -23, Downpour) { IsWide = true, Parameter = "wt_RAIN", Gain = rain => Rise(rain, 2.5f, 9) })
    {
        IsLoop = true,
        IsEverywhere = true,
        FadeOut = 2,
        Parameters = [new("wt_WIND", 1, 0, 10, 1.2f), new("wt_RAIN", 1, 0, 10, 1.5f)],
    };

    static float Rise(float value, float from, float to) => Math.Clamp((value - from) / (to - from), 0, 1);

    /// <summary>Waves that rush up, break into foam and run out, over the breath of the open sea.</summary>
    static void Surf(Signal sound, Random random, float hertz, float pace)
    {
        var swell = Wander(pace, random);
        sound.Add(PinkNoise(sound.Seconds, random).HighPass(130).LowPass(t => hertz * (0.8f + 0.8f * swell(t))), 0, 0.3f);
        var wave = 2 / pace;
        for (var at = -wave / 2; at < sound.Seconds; at += wave * (0.6f + 0.4f * random.Unit()))
        {
            var strength = 0.5f + 0.5f * random.Unit();
            var rush = PinkNoise(wave, random).BandPass(t => hertz * (1 + 2.4f * MathF.Sin(MathF.PI * MathF.Pow(t / wave, 0.7f))), 0.5f);
            sound.Add(rush.Swell(wave * 0.4f, wave * 0.55f), at, strength);
            sound.Add(PinkNoise(wave * 0.6f, random).HighPass(2200).LowPass(7500).Swell(wave * 0.15f, wave * 0.4f), at + wave * 0.35f, 0.4f * strength * strength);
        }
    }

    static void Lapping(Signal sound, Random random)
    {
        Surf(sound, random, 600, 0.45f);
        for (var at = 0.2f; at < sound.Seconds - 0.8f; at += 0.7f + 1.1f * random.Unit())
        {
            sound.Add(PinkNoise(0.7f, random).BandPass(t => 900 - 600 * t, 0.8f).Swell(0.12f, 0.5f), at, 0.5f + 0.5f * random.Unit());
            sound.Add(Bubbles(0.5f, 16, 260, 1100, random), at + 0.1f, 0.09f);
        }
    }

    static void Wind(Signal sound, Random random, float hertz, float whistle)
    {
        var gust = Wander(0.35f, random);
        sound.Add(PinkNoise(sound.Seconds, random).HighPass(110).LowPass(t => hertz * (0.8f + 1.8f * gust(t))).Shape(t => 0.35f + 0.65f * gust(t)));
        foreach (var ratio in (float[])[1, 1.52f, 2.3f])
        {
            var eddy = Wander(0.7f, random);
            var tone = PinkNoise(sound.Seconds, random).BandPass(t => hertz * ratio * (1 + 0.5f * gust(t) + 0.2f * eddy(t)), 6);
            sound.Add(tone.Shape(t => gust(t) * eddy(t)), 0, whistle);
        }
    }

    static void Rain(Signal sound, Random random, float perSecond)
    {
        sound.Add(PinkNoise(sound.Seconds, random).HighPass(1500).LowPass(7000), 0, 0.25f);
        for (var count = (int)(perSecond * sound.Seconds); count > 0; count--)
        {
            var hertz = 900 + 4200 * random.Unit();
            sound.Add(Noise(0.01f, random).BandPass(hertz, 3).Struck(0.0006f, 0.007f), random.Unit() * sound.Seconds, 0.15f + MathF.Pow(random.Unit(), 4));
        }
    }

    static void Downpour(Signal sound, Random random)
    {
        var gust = Wander(0.6f, random);
        Rain(sound, random, 420);
        sound.Add(PinkNoise(sound.Seconds, random).HighPass(350).LowPass(5200).Shape(t => 0.75f + 0.25f * gust(t)), 0, 1.1f);
    }

    static void Thunder(Signal sound, Random random)
    {
        var roll = Wander(2.6f, random);
        var length = sound.Seconds;
        sound.Add(PinkNoise(length, random).LowPass(t => 90 + 420 * MathF.Exp(-t * 0.6f)).Shape(t => (0.25f + roll(t)) * Math.Min(1, t / 0.15f) * MathF.Exp(-t * 0.55f)));
        for (var i = 0; i < 5; i++)
            sound.Add(PinkNoise(1.4f, random).LowPass(260).Struck(0.06f, 1.2f), 0.1f + 2.4f * random.Unit(), 0.6f);
        sound.Shape(t => Math.Min(1, (length - t) / 2)).Room(2.4f, 0.5f);
    }

    static void Lightning(Signal sound, Random random)
    {
        sound.Add(Noise(0.5f, random).HighPass(700).Struck(0.001f, 0.2f), 0, 0.7f);
        for (var i = 0; i < 6; i++) sound.Add(Noise(0.12f, random).LowPass(4200).Struck(0.001f, 0.09f), 0.02f + 0.3f * random.Unit(), 0.6f);
        sound.Add(PinkNoise(4, random).LowPass(t => 900 * MathF.Exp(-t) + 90).Struck(0.02f, 3.4f), 0.03f, 2).Room(2, 0.4f);
    }

    static void Creaks(Signal sound, Random random, int count)
    {
        for (var i = 0; i < count; i++)
        {
            var at = (i + random.Unit() * 0.7f) / count * (sound.Seconds - 1.5f);
            sound.Add(Creak(0.5f + 0.7f * random.Unit(), 260 + 260 * random.Unit(), random), at, 0.3f + 0.7f * random.Unit());
            sound.Add(Struck(0.3f, 150 + 90 * random.Unit(), Resonance.HollowWood, random).LowPass(900), at + 0.6f * random.Unit(), 0.25f);
        }
    }

    /// <summary>Wood under strain: it sticks and slips, slower and faster, and the plank sings along.</summary>
    internal static Signal Creak(float seconds, float hertz, Random random)
    {
        var strain = Wander(5, random);
        var slip = Buzz(seconds, t => 28 + 75 * strain(t)).HighPass(120);
        var creak = new Signal(seconds);
        foreach (var (ratio, gain) in ((float, float)[])[(1, 1), (2.1f, 0.6f), (3.7f, 0.3f)])
        {
            var plank = new Signal(seconds).Add(slip).BandPass(t => hertz * ratio * (0.9f + 0.25f * strain(t)), 9);
            creak.Add(plank, 0, gain);
        }
        return creak.Swell(seconds * 0.3f, seconds * 0.5f);
    }

    static void IslandDay(Signal sound, Random random)
    {
        Surf(sound, random, 300, 0.12f);
        sound.Scale(0.7f);
        for (var at = 0.5f; at < sound.Seconds - 2; at += 1.5f + 3.5f * random.Unit())
        {
            float pitch = 2300 + 1700 * random.Unit(), gain = 0.02f + 0.05f * random.Unit();
            for (var note = 0; note < 2 + (int)(random.Unit() * 4); note++)
                sound.Add(Tone(0.11f, t => pitch * (1 + 0.22f * MathF.Sin(t * 38))).Swell(0.03f, 0.06f), at + note * 0.15f, gain);
        }
    }

    static void IslandNight(Signal sound, Random random)
    {
        Surf(sound, random, 260, 0.12f);
        foreach (var pitch in (float[])[3900, 4150])
        {
            var cricket = Tone(0.022f, pitch).Swell(0.006f, 0.012f);
            for (var at = random.Unit(); at < sound.Seconds - 1; at += 0.8f + 0.5f * random.Unit())
                for (var chirp = 0; chirp < 4; chirp++) sound.Add(cricket, at + chirp * 0.042f, 0.04f);
        }
    }
}
