using static Quorin.Engine.Sources;
using static Quorin.SoundTable;

namespace Quorin;

/// <summary>What the player's own body does: steps, water, food, pain.</summary>
static class BodySounds
{
    public static IEnumerable<SoundEvent> All =>
    [
        Once("event:/Character/Player/pl_footstep", 0.34f, -30, (s, r) => StepOnWood(s, r, 1), 7).Carrying(1.5f, 18),
        Once("event:/Character/Player/pl_footstep_GRASS", 0.3f, -33, (s, r) => Crunch(s, r, 2900, 60, 0.24f), 5).Carrying(1.5f, 16),
        Once("event:/Character/Player/pl_footstep_SNOW", 0.34f, -32, (s, r) => Crunch(s, r, 1300, 130, 0.3f), 5).Carrying(1.5f, 16),
        Once("event:/Character/Player/pl_footstep_STONE", 0.24f, -31, StepOnStone, 5).Carrying(1.5f, 18),
        Once("event:/Character/Player/pl_jump", 0.35f, -31, Jump, 3).Carrying(1.5f, 18),
        Once("event:/Character/Player/pl_land_GRASS", 0.4f, -29, (s, r) => { Crunch(s, r, 2200, 90, 0.32f); s.Add(Thump(62, r), 0, 0.9f); }, 3).Carrying(1.5f, 20),
        Once("event:/Character/Player/pl_land_STONE", 0.35f, -29, (s, r) => { StepOnStone(s, r); s.Add(Thump(74, r), 0, 1.1f); }, 3).Carrying(1.5f, 20),
        Loop("event:/Character/Player/pl_swimming", 6.4f, -30, Swimming),
        Heartbeat,
        Once("event:/Character/Player/pl_take_damage", 0.45f, -25, (s, r) => Groan(s, r, 118), 4),
        Once("event:/Character/Player/pl_take_damage_female", 0.42f, -25, (s, r) => Groan(s, r, 208), 4),
        Once("event:/Character/Player/pl_eat", 1.5f, -30, Eating, 3),
        Once("event:/Character/Player/pl_drink", 1.6f, -30, Drinking, 3),
        Once("event:/Character/Player/pl_levelup", 2.4f, -23, (s, r) => InterfaceSounds.Fanfare(s, r)) with { IsEverywhere = true },
    ];

    /// <summary>Silent above 40 health. Below that it gets louder, and below 25 also quicker.</summary>
    static SoundEvent Heartbeat => new("event:/Character/Player/pl_heartbeat",
        new SoundLayer(3.6f, -34, (s, r) =>
        {
            for (var beat = 0; beat < 5; beat++) s.Add(Thump(56, r), beat * 0.9f).Add(Thump(48, r), beat * 0.9f + 0.24f, 0.7f);
            s.LowPass(240);
        })
        {
            Parameter = "pl_Health",
            Gain = health => Math.Clamp((40 - health) / 30, 0, 1),
            Pitch = health => 1 + 0.35f * Math.Clamp((25 - health) / 25, 0, 1),
        })
    {
        IsLoop = true,
        IsEverywhere = true,
        Parameters = [new("pl_Health", 100, 0, 100, 40)],
    };

    /// <summary>Something soft and heavy: two dull modes that die at once, and the contact itself.</summary>
    internal static Signal Thump(float hertz, Random random) =>
        Tone(0.22f, t => hertz * (1 + 0.3f * MathF.Exp(-t * 60))).Struck(0.004f, 0.13f).Scale(0.6f)
            .Add(Tone(0.12f, hertz * (1.6f + 0.25f * random.Unit())).Struck(0.003f, 0.09f), 0, 0.7f)
            .Add(PinkNoise(0.08f, random).LowPass(650).Struck(0.002f, 0.06f), 0, 1.1f);

    static void StepOnWood(Signal sound, Random random, float weight)
    {
        // The heel strikes, the ball of the foot follows and rubs a little; every plank has its own voice.
        var plank = 150 + 110 * random.Unit();
        var roll = 0.07f + 0.04f * random.Unit();
        sound.Add(Thump(85, random), 0, 0.35f * weight);
        sound.Add(Struck(0.25f, plank, Resonance.HollowWood, random).LowPass(2400), 0, 0.5f);
        sound.Add(Struck(0.2f, plank * 1.35f, Resonance.HollowWood, random).LowPass(1700), roll, 0.12f + 0.2f * random.Unit());
        sound.Add(Noise(0.12f, random).BandPass(1500 + 900 * random.Unit(), 0.8f).Swell(0.04f, 0.07f), roll, 0.05f + 0.09f * random.Unit());
    }

    static void StepOnStone(Signal sound, Random random)
    {
        sound.Add(Struck(0.12f, 420 + 260 * random.Unit(), Resonance.Stone, random).LowPass(4200), 0, 0.5f);
        sound.Add(Thump(95, random), 0, 0.22f);
        sound.Add(Noise(0.12f, random).BandPass(2600, 0.7f).Swell(0.03f, 0.08f), 0.05f, 0.07f + 0.06f * random.Unit());
        sound.Add(Crackle(0.14f, 170, 1800, 5200, random), 0.03f, 0.5f);
    }

    static void Crunch(Signal sound, Random random, float hertz, float grains, float seconds)
    {
        sound.Add(Noise(seconds, random).BandPass(hertz, 0.7f).Swell(seconds * 0.25f, seconds * 0.7f), 0, 0.35f);
        sound.Add(Crackle(seconds, grains * 3, hertz * 0.6f, hertz * 1.8f, random).Swell(0.03f, seconds * 0.6f), 0, 1.1f);
        sound.Add(Thump(64, random), 0, 0.25f);
    }

    static void Jump(Signal sound, Random random)
    {
        StepOnWood(sound, random, 0.7f);
        sound.Add(PinkNoise(0.3f, random).BandPass(t => 500 + 1700 * t, 1).Swell(0.1f, 0.18f), 0.02f, 0.6f);
    }

    static void Swimming(Signal sound, Random random)
    {
        for (var stroke = 0; stroke < 5; stroke++)
        {
            var at = stroke * 1.6f;
            sound.Add(PinkNoise(1.2f, random).BandPass(t => 500 + 900 * MathF.Sin(t * 2.6f), 0.7f).Swell(0.4f, 0.7f), at);
            sound.Add(Bubbles(0.7f, 34, 320, 1500, random), at + 0.35f, 0.16f);
        }
        sound.Add(PinkNoise(sound.Seconds, random).LowPass(380), 0, 0.3f);
    }

    static void Groan(Signal sound, Random random, float pitch)
    {
        pitch *= 0.88f + 0.24f * random.Unit();
        var length = sound.Seconds;
        var strain = Wander(45, random);
        var voice = Buzz(length, t => pitch * (1.05f + 0.35f * MathF.Exp(-t * 14) - 0.55f * t) * (0.97f + 0.06f * strain(t)));
        voice.Add(PinkNoise(length, random).Shape(t => 0.3f + 1.2f * t / length));
        // The mouth closes while the breath runs out.
        foreach (var (formant, gain) in ((float, float)[])[(680, 1), (1150, 0.5f), (2600, 0.18f)])
            sound.Add(new Signal(length).Add(voice).BandPass(t => formant * (pitch > 160 ? 1.17f : 1) * (1 - 0.35f * t / length), 5), 0, gain);
        sound.Struck(0.025f, length * 1.1f).Add(Thump(70, random), 0, 0.35f).LowPass(3600);
    }

    static void Eating(Signal sound, Random random)
    {
        for (var bite = 0; bite < 3; bite++)
        {
            var at = bite * 0.42f + 0.05f * random.Unit();
            sound.Add(Crackle(0.16f, 220, 700, 3400, random).Swell(0.02f, 0.1f), at, 1.2f);
            sound.Add(PinkNoise(0.2f, random).BandPass(650, 1.2f).Swell(0.05f, 0.12f), at + 0.12f, 0.5f);
        }
    }

    static void Drinking(Signal sound, Random random)
    {
        for (var gulp = 0; gulp < 3; gulp++)
        {
            var at = 0.12f + gulp * 0.45f;
            sound.Add(Tone(0.14f, t => 190 + 1700 * t).Struck(0.012f, 0.13f), at, 0.8f);
            sound.Add(Bubbles(0.22f, 45, 300, 900, random), at + 0.03f, 0.25f);
            sound.Add(PinkNoise(0.16f, random).BandPass(900, 1).Swell(0.06f, 0.08f), at - 0.05f, 0.25f);
        }
    }
}
