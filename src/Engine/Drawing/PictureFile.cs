namespace Quorin.Engine;

/// <summary>Pictures of other programs and earlier runs.</summary>
public static class PictureFile
{
    /// <summary>Reads PNG and JPEG; null for anything damaged. The window brings it, so without a window there are no pictures.</summary>
    public static Func<byte[], Texture?> Decode { get; set; } = static _ => null;
}
