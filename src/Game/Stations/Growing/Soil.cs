namespace Quorin;

/// <summary>Earth that dries: water and rain make it dark again.</summary>
/// <param name="roof">Null for what no roof can cover.</param>
public sealed class Soil(Func<float> wetFor, Roof? roof = null)
{
    public Renderer? look;

    /// <summary>Seconds until it is dry.</summary>
    public float wetTimer;

    public bool IsWet => wetTimer > 0;

    public void Water()
    {
        wetTimer = wetFor();
        UpdateView();
    }

    /// <summary>True in a frame in which things grow.</summary>
    public bool Pass(float seconds)
    {
        if (WeatherManager.Instance is { } weather && weather.HasRain() && roof?.KeepsDry() != true) Water();
        if (!IsWet) return false;

        wetTimer = MathF.Max(0, wetTimer - seconds);
        if (!IsWet) UpdateView();
        return true;
    }

    public void UpdateView() => look?.ColourOverride = IsWet ? GameplayConst.Shared.wetGroundColor : GameplayConst.Shared.dryGroundColor;
}
