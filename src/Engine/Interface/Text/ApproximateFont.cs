namespace Quorin.Engine;

/// <summary>Estimates the width of texts where nothing is drawn, so that layouts have plausible sizes.</summary>
public sealed class ApproximateFont : IFont
{
    public float Width(string text, float size, FontWeight weight)
    {
        float ems = 0;
        foreach (var c in text) ems += c is ' ' or '.' or ',' or 'i' or 'l' or '|' ? 0.28f : char.IsUpper(c) ? 0.68f : 0.57f;
        return ems * size;
    }
}
