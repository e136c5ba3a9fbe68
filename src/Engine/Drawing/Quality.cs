namespace Quorin.Engine;

public enum ShadowQuality { Off, Hard, Soft }
public enum TextureQuality { Full, Half, Quarter }

/// <summary>The switches between a beautiful and a fast picture.</summary>
public static class Quality
{
    /// <summary>False when the processor draws everything.</summary>
    public static bool HasGraphicsCard { get; set; }

    public static ShadowQuality Shadows { get; set; } = ShadowQuality.Soft;

    /// <summary>Metres from the eye within which things throw shadows.</summary>
    public static float ShadowDistance { get; set; } = 2000;

    /// <summary>Samples a pixel against jagged edges: 0, 2, 4 or 8.</summary>
    public static int Samples { get; set; } = 4;

    /// <summary>Frames a second at most; 0 is no limit.</summary>
    public static int FrameLimit { get; set; } = 60;

    public static TextureQuality Textures { get; set; }

    /// <summary>Scales how far off things and their finer details are still drawn.</summary>
    public static float ViewDistance { get; set; } = 1;

    /// <summary>Scales how far off models keep their full shape.</summary>
    public static float ModelDetail { get; set; } = 1;

    public static bool AmbientOcclusion { get; set; } = true;

    /// <summary>Clear water, glow around lights, clouds in full.</summary>
    public static bool Effects { get; set; } = true;

    /// <summary>The size of the drawn image as a share of the window's; the monitor's mode never changes.</summary>
    public static float Resolution { get; set; } = 1;

    public static void UseLow()
    {
        (Shadows, Samples, Textures) = (ShadowQuality.Off, 0, TextureQuality.Half);
        (ViewDistance, AmbientOcclusion, Effects) = (0.6f, false, false);
    }
}
