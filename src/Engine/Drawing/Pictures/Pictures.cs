namespace Quorin.Engine;

/// <summary>Pictures as files.</summary>
public static class Pictures
{
    /// <summary>Set once by the program; without a window, nobody looks at pictures.</summary>
    public static IPictureFormats? Formats { get; set; }

    /// <summary>What the window shows. Null where there is none.</summary>
    public static Func<Texture>? OfScreen { get; set; }

    /// <summary>Without a window the answer is an empty file.</summary>
    public static byte[] WriteJpeg(Texture picture, int quality) => Formats?.WriteJpeg(picture, Math.Clamp(quality, 0, 100)) ?? [];

    /// <summary>A PNG or JPEG file; null when it is neither or damaged.</summary>
    public static Texture? Read(byte[] file) => Formats?.Read(file);
}
