namespace Quorin;

/// <summary>An island's own light by day, low over the snow. Towards evening it becomes the sun of everywhere else.</summary>
public sealed class WinterSun : Component
{
    const float Strength = 0.9f, SecondsToChange = 4;

    public SunLight lamp = null!;

    protected override void OnLateFrame()
    {
        if (WeatherManager.Instance is not { sun: { } usual } weather) return;

        lamp.Object.Rotation = usual.Object.Rotation;
        (lamp.Colour, lamp.ShadowStrength) = (usual.Colour, usual.ShadowStrength);
        var wanted = weather.HasOwnLamps ? Strength : usual.Intensity;
        lamp.Intensity = lamp.Intensity.Towards(wanted, Time.Delta / SecondsToChange);
    }

    /// <summary>The last lamp that was lit shines: without this one the usual sun has to be lit again.</summary>
    protected override void OnDestroyed()
    {
        if (WeatherManager.Instance.OrNull()?.sun.OrNull() is not { Enabled: true } usual) return;

        usual.Enabled = false;
        usual.Enabled = true;
    }
}
