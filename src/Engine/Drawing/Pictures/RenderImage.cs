namespace Quorin.Engine;

/// <summary>A picture that cameras draw into.</summary>
public sealed class RenderImage(int width, int height, string name = "") : Texture(width, height, name: name)
{
    /// <summary>Copy every finished picture back into <see cref="Texture.Pixels"/>; costs a wait for the graphics card.</summary>
    public bool KeepsPixels { get; set; } = true;
}
