namespace Quorin.Engine;

/// <summary>One press of the pointer from down to up, or its hovering and scrolling. All handlers share it. Positions are in canvas units.</summary>
public sealed class PointerEvent
{
    public PointerButton Button { get; internal init; }
    public Vector2 Position { get; internal set; }
    public Vector2 Delta { get; internal set; }
    public Vector2 PressPosition { get; internal set; }
    public Vector2 Wheel { get; internal set; }

    /// <summary>1 for a single click, 2 for a double one.</summary>
    public int ClickCount { get; internal set; }

    /// <summary>The frontmost object under the pointer now.</summary>
    public SceneObject? Over { get; internal set; }

    public SceneObject? Dragged { get; internal set; }

    public bool IsDragging => Dragged is not null;

    /// <summary>The press or drag ended without a release: the dragged object was deactivated, or the mouse was locked.</summary>
    public bool IsCancelled { get; internal set; }
}
