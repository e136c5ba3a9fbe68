using Quorin.Engine;
using SkiaSharp;

namespace Quorin.Desktop;

public sealed class PictureFormats : IPictureFormats
{
    /// <summary>A small file can claim a huge size; nothing the game shows is larger than this.</summary>
    const int LargestSide = 8192;

    public Texture? Read(byte[] file)
    {
        using var codec = SKCodec.Create(new MemoryStream(file));
        if (codec is null || codec.Info.Width > LargestSide || codec.Info.Height > LargestSide) return null;

        var info = new SKImageInfo(codec.Info.Width, codec.Info.Height, SKColorType.Rgba8888, SKAlphaType.Unpremul);
        using var bitmap = new SKBitmap(info);
        return codec.GetPixels(info, bitmap.GetPixels()) == SKCodecResult.Success ? new(info.Width, info.Height, bitmap.Bytes) : null;
    }

    public byte[] WriteJpeg(Texture picture, int quality)
    {
        var info = new SKImageInfo(picture.Width, picture.Height, SKColorType.Rgba8888, SKAlphaType.Unpremul);
        using var image = SKImage.FromPixelCopy(info, picture.Pixels);
        using var file = image.Encode(SKEncodedImageFormat.Jpeg, quality);
        return file.ToArray();
    }
}
