namespace Quorin.Weapons;

/// <summary>A flare: climbs, hangs in the sky while it burns brightest, sinks and goes out.</summary>
public sealed class SignalPistolBullet : Component
{
    const float TrailAfter = 0.35f, ShinesAfter = 0.5f, ShineSeconds = 0.8f, FadesAfter = 9, FadeSeconds = 3, LastSecond = 1;
    const float DragAfter = 1, DragSeconds = 1.5f, TopDrag = 1.8f;

    static readonly Vector3 customGravity = new(0, -4, 0);

    public Body rb = null!;
    public Particles TrailParticleSystem = null!;
    public PointLight light = null!;
    public Halo glow = null!, core = null!;

    GlowParameters halo = null!;
    float age;

    public static void Fire(Vector3 from, Vector3 velocity) => Scene.Create(FlareTemplate.Template, from, Quaternion.Identity).Get<SignalPistolBullet>()!.rb.Velocity = velocity;

    protected override void OnCreated() => halo = new()
    {
        tr = glow.Object, ps = glow, startScale = 0.4f, topScale = 1, startColor = Palette.Signal.WithAlpha(0.08f), topColor = Palette.Signal.WithAlpha(0.5f),
    };

    protected override void OnPhysicsStep() => rb.Velocity += customGravity * Time.Step;

    protected override void OnFrame()
    {
        var before = age;
        age += Time.Delta;
        if (before < TrailAfter && age >= TrailAfter) TrailParticleSystem.Play();
        if (before < DragAfter + DragSeconds && age >= DragAfter + DragSeconds) TrailParticleSystem.Stop();
        rb.Drag = TopDrag * Share(DragAfter, DragSeconds);

        var flicker = 0.9f + 0.1f * MathF.Sin(age * 31) * MathF.Sin(age * 17);
        var shine = (0.15f + 0.85f * Share(ShinesAfter, ShineSeconds)) * (1 - Share(FadesAfter, FadeSeconds)) * flicker;
        light.Intensity = 5 * shine;
        if (before < FadesAfter && age >= FadesAfter) halo.SetValuesToDisapear();
        halo.SetValues(age < FadesAfter ? Share(ShinesAfter, ShineSeconds) : Share(FadesAfter, FadeSeconds), static share => share);
        core.ColourOverride = Colour.White.WithAlpha(shine);
        if (age > FadesAfter + FadeSeconds + LastSecond) Destroy(Object);
    }

    float Share(float start, float seconds) => Math.Clamp((age - start) / seconds, 0, 1);
}
