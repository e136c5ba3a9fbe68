namespace Quorin.Engine;

/// <summary>The handle beside a scrolled list, to be dragged.</summary>
public sealed class ScrollBar : Selectable, IDrag
{
    public ScrollView View { get; set; } = null!;

    public void OnDrag(PointerEvent pointer)
    {
        var bar = Element.Parent!;
        if (bar.Rect.Height > 0) View.Scrolled -= pointer.Delta.Y / bar.Rect.Height * View.Content.Rect.Height;
    }
}
