namespace Quorin.Engine;

/// <summary>The root of a tree of elements; it fills the screen. Canvases of higher order lie on top.</summary>
public sealed class Canvas : Element
{
    public int Order { get; set; }

    protected internal override void OnEnabled() => Interface.Add(this);
    protected internal override void OnDisabled() => Interface.Remove(this);

    internal void Arrange() => Arrange(null, new(0, 0, Interface.Size.X, Interface.Size.Y));
}
