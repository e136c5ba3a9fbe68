namespace Quorin;

/// <summary>The wave that carries the raft and everything that floats. It runs along x.</summary>
public static class SeaWave
{
    const float TimeScale = 4, HeightScale = 0.2f;

    /// <summary>The height above calm water, and the tilt in degrees about the z axis.</summary>
    public static (float Height, float Tilt) At(float x, WeatherManager weather)
    {
        var time = weather.brTime * TimeScale;
        var strength = weather.waveHeightMultiplyer * HeightScale;
        float before = strength * MathF.Sin(time + x - 1), here = strength * MathF.Sin(time + x);
        return ((before + here) / 2, float.RadiansToDegrees(MathF.Asin(here - before)));
    }
}
