namespace Quorin;

/// <summary>Effects that appear, play and go by themselves.</summary>
public static class EffectTemplates
{
    public static readonly Template Blood = Short("Blood", Effects.Blood), Lightning = new("Lightning", BuildLightning), Fire = new("FireRaft", BuildFire);

    public static void Define()
    {
        Pool.Define(Short("splashWater", Effects.Splash), prepared: 2);
        Pool.Define(Short("arrowImpactWood", Effects.Splinters), prepared: 2);
        Pool.Define(Short("arrowImpactMetal", Effects.MetalSparks));
        Pool.Define(Shaped("buildEffect", Effects.BuildDust), prepared: 2);
        Pool.Define(Shaped("repaintingEffect", Effects.PaintDrops));
        Pool.Define(Shaped("destroyDust", Effects.BuildDust));
        Pool.Define(Shaped("destroyWood", Effects.WoodPieces, Effects.BuildDust), prepared: 2);
        Pool.Define(Shaped("destroyStone", Effects.StonePieces, Effects.BuildDust));
        Pool.Define(Fire);
    }

    static Template Short(string name, ParticleStyle style) => new(name, o =>
    {
        o.Add(new Particles { Style = style });
        o.Add(new PoolTimeDespawned { LifeSeconds = style.Seconds + style.Life.To });
    });

    static Template Shaped(string name, params ParticleStyle[] styles) => new(name, o =>
    {
        Particles[] parts = [.. styles.Select(style => new SceneObject("Particles", o).Add(new Particles { Style = style }))];
        o.Add(new MeshParticle { _particleSystems = parts });
        o.Add(new PoolTimeDespawned { LifeSeconds = 3 });
    });

    static void BuildLightning(SceneObject o)
    {
        const float height = 60, jitter = 2.5f;
        var random = new Random((int)(Time.RealNow * 1000));
        var bolt = new LineRenderer { Width = 0.35f, EndWidth = 0.08f, IsLocal = true };
        for (var at = height; at > 0; at -= 4) bolt.Points.Add(new(random.Range(-jitter, jitter), at, random.Range(-jitter, jitter)));
        bolt.Points.Add(Vector3.Zero);
        o.Add(bolt);
        new SceneObject("Light", o) { LocalPosition = new(0, 4, 0) }.Add(new PointLight { Colour = Colour.Hex("#CFE2FF"), Intensity = 6, Range = 40 });
        o.Add<Flash>();
    }

    static void BuildFire(SceneObject o)
    {
        var flames = new SceneObject("Flames", o);
        flames.Add(new MeshRenderer { Mesh = Models.Get("Flames"), CastsShadow = false });
        new SceneObject("Light", flames) { LocalPosition = new(0, 0.5f, 0) }.Add<Firelight>();
        new SceneObject("Sparks", flames).Add(new Particles { Style = Effects.Sparks });
        new SceneObject("Smoke", flames) { LocalPosition = new(0, 0.5f, 0) }.Add(new Particles { Style = Effects.Smoke });
        o.Add<NetView>();
        o.Add<FireRaft>();
    }
}
