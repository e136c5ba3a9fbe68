namespace Quorin;

/// <summary>A click paints the piece under the pointer.</summary>
public sealed class Repainter : Component
{
    const float Reach = 100;

    public Colour[] colors = [Theme.Accent];
    public int indexColor;

    protected override void OnFrame()
    {
        if (!Input.Down(MouseButton.Left) || Camera.Main is not { } eye) return;

        var (from, way) = eye.ScreenToRay(Input.Pointer);
        if (!Physics.Ray(from, way, Reach, LayerMask.Of(Layers.Interactions), out var hit) || hit.Collider.Object.Tag != "Interactable") return;

        foreach (var renderer in hit.Collider.Object.InParents<RepaintTrigger>()?.recoloredRenderers ?? []) renderer.ColourOverride = colors[indexColor];
    }
}
