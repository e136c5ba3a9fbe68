using Quorin.Engine;
using SkiaSharp;
using SkiaSharp.HarfBuzz;

namespace Quorin.Desktop;

/// <summary>The font of the interface: measures, shapes and keeps what was shaped.</summary>
public sealed class SkiaFont : IFont, IDisposable
{
    const float ShapingSize = 64;
    const int MostKept = 4000;

    readonly Dictionary<FontWeight, Face> faces = [];
    readonly Dictionary<string, Face?> fallbacks = [];
    readonly Dictionary<(string Text, FontWeight Weight), float> widths = [];
    readonly Dictionary<(string Text, FontWeight Weight, float Size, bool IsItalic), SKTextBlob?> blobs = [];

    public SkiaFont(string path)
    {
        var files = FontFile.Read(path);
        foreach (var weight in Enum.GetValues<FontWeight>())
        {
            using var data = SKData.CreateCopy(files[$"Inter-{weight}.ttf"]);
            faces[weight] = new(SKTypeface.FromData(data));
        }
    }

    public static SkiaFont Load() => new(Path.Combine(AppContext.BaseDirectory, "fonts.bin"));

    public float Width(string text, float size, FontWeight weight)
    {
        if (text.Length == 0) return 0;
        if (!widths.TryGetValue((text, weight), out var ems))
        {
            if (widths.Count >= MostKept) widths.Clear();
            var face = FaceFor(text, weight);
            using var font = face.At(ShapingSize);
            widths[(text, weight)] = ems = face.Shaper.Shape(text, font).Width / ShapingSize;
        }
        return ems * size;
    }

    /// <summary>Glyphs in place; the blob belongs to the font.</summary>
    public SKTextBlob? Shape(string text, float size, FontWeight weight, bool isItalic = false)
    {
        var key = (text, weight, size, isItalic);
        if (blobs.TryGetValue(key, out var blob)) return blob;

        if (blobs.Count >= MostKept) ForgetBlobs();
        return blobs[key] = Build(text, size, weight, isItalic);
    }

    public void Dispose()
    {
        ForgetBlobs();
        foreach (var face in faces.Values.Concat(fallbacks.Values.OfType<Face>())) face.Dispose();
    }

    SKTextBlob? Build(string text, float size, FontWeight weight, bool isItalic)
    {
        var face = FaceFor(text, weight);
        using var font = face.At(size);
        if (isItalic) font.SkewX = -0.2f;
        var shaped = face.Shaper.Shape(text, font);
        if (shaped.Codepoints.Length == 0) return null;

        using var builder = new SKTextBlobBuilder();
        builder.AddPositionedRun(Array.ConvertAll(shaped.Codepoints, static c => (ushort)c), font, shaped.Points);
        return builder.Build();
    }

    /// <summary>Names typed in other scripts fall back to a font of the system.</summary>
    Face FaceFor(string text, FontWeight weight)
    {
        var own = faces[weight];
        if (own.Font.ContainsGlyphs(text)) return own;

        foreach (var rune in text.EnumerateRunes())
        {
            if (own.Font.GetGlyph(rune.Value) != 0) continue;

            var letter = rune.ToString();
            if (!fallbacks.TryGetValue(letter, out var fallback))
                fallbacks[letter] = fallback = SKFontManager.Default.MatchCharacter(rune.Value) is { } found ? new(found) : null;
            return fallback ?? own;
        }
        return own;
    }

    void ForgetBlobs()
    {
        foreach (var blob in blobs.Values) blob?.Dispose();
        blobs.Clear();
    }

    sealed record Face(SKTypeface Typeface) : IDisposable
    {
        public SKShaper Shaper { get; } = new(Typeface);
        public SKFont Font { get; } = new(Typeface);

        public SKFont At(float size) => new(Typeface, size) { Subpixel = true, Edging = SKFontEdging.Antialias, Hinting = SKFontHinting.None };

        public void Dispose()
        {
            Shaper.Dispose();
            Font.Dispose();
            Typeface.Dispose();
        }
    }
}
