namespace Quorin.Engine;

/// <summary>Finds text on the screen as a player would.</summary>
public static class VisibleText
{
    /// <summary>The middle of the frontmost label with this text, in pixels of the window. A label that says just this goes before one that contains it.</summary>
    public static Vector2? Find(string text)
    {
        Vector2? containing = null;
        foreach (var item in Interface.Display.Items.Reverse())
        {
            if (item.Element is not Label label || item.Alpha <= 0 || !label.IsAlive()) continue;

            var shown = label.Plain ? label.Text : Markup.Strip(label.Text);
            if (!shown.Contains(text, StringComparison.OrdinalIgnoreCase)) continue;

            var place = Interface.ToPixels(label.Bounds.Common(item.Clip).Centre);
            if (shown.Equals(text, StringComparison.OrdinalIgnoreCase)) return place;
            containing ??= place;
        }
        return containing;
    }
}
