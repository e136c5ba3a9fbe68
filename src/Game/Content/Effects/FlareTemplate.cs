namespace Quorin;

/// <summary>What a signal pistol shoots.</summary>
static class FlareTemplate
{
    static readonly ParticleStyle smoke = new()
    {
        Extent = new(0.03f), Spread = 0.2f, Rate = 60, PlaysOnEnable = false, Speed = new(0.05f, 0.25f), Life = new(1.5f, 3.5f), Size = new(0.2f, 0.4f), Growth = 4, Drag = 0.4f, Spin = 0.5f,
        Colour = new(1, 0.72f, 0.62f, 0.4f), EndColour = new(0.9f, 0.85f, 0.85f, 0),
    };

    public static readonly Template Template = new("Flare", static o =>
    {
        var flare = new SignalPistolBullet
        {
            rb = o.Add(new Body { Mass = 1, HasGravity = false, Frozen = Axes.Turns }),
            TrailParticleSystem = new SceneObject("Trail", o).Add(new Particles { Style = smoke }),
            light = o.Add(new PointLight { Colour = Palette.Signal, Range = 45 }),
            glow = new SceneObject("Glow", o).Add(new Halo { Width = 9 }),
            core = new SceneObject("Core", o).Add(new Halo { Width = 1.6f }),
        };
        o.Add(flare);
    });
}
