namespace Quorin;

/// <summary>The light of flames: restless, and pale while the sun shines.</summary>
public sealed class Firelight : Component
{
    /// <summary>What is left of it at noon.</summary>
    const float ByDay = 0.25f;

    public float strength = 0.6f;

    readonly float phase = Random.Shared.Range(0, 100);
    PointLight lamp = null!;

    protected override void OnCreated() => lamp = Object.Add(new PointLight { Colour = Palette.Flame, Range = 6 });

    protected override void OnFrame()
    {
        var time = Time.Now + phase;
        var flicker = 0.86f + 0.09f * MathF.Sin(time * 11) + 0.05f * MathF.Sin(time * 23.7f);
        var daylight = Math.Clamp(2 * (SunLight.Current?.Intensity ?? 0), 0, 1);
        lamp.Intensity = strength * flicker * float.Lerp(1, ByDay, daylight);
    }
}
