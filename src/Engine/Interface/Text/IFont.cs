namespace Quorin.Engine;

public interface IFont
{
    /// <summary>How far a line of text reaches, in the unit of its size.</summary>
    float Width(string text, float size, FontWeight weight);
}
