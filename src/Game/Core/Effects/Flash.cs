namespace Quorin;

/// <summary>Flickers for a moment and is gone.</summary>
public sealed class Flash : Component
{
    const float Seconds = 0.45f;

    float age;

    protected override void OnFrame()
    {
        age += Time.Delta;
        foreach (var light in Object.AllInChildren<PointLight>()) light.Intensity = 6 * (1 - age / Seconds) * (MathF.Sin(age * 60) > -0.4f ? 1 : 0.2f);
        if (age >= Seconds) Destroy(Object);
    }
}
