namespace Quorin.Utils.Extension;

/// <summary>Colours one renderer; its material stays shared.</summary>
public static class RepaintExt
{
    /// <param name="renderer">What is painted.</param>
    /// <param name="color">The new colour.</param>
    /// <param name="force">Also when the material has that colour anyway.</param>
    public static void Repaint(this Renderer renderer, Colour color, bool force = false)
    {
        if (force || renderer.Material.Colour != color) renderer.ColourOverride = color;
    }
}
