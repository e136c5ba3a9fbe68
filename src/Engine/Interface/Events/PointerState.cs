namespace Quorin.Engine;

/// <summary>What the mouse does in one frame; the position is in pixels of the window from its upper left.</summary>
public readonly record struct PointerState(Vector2 Position, bool Left = false, bool Right = false, bool Middle = false, Vector2 Wheel = default, bool IsLocked = false)
{
    public bool this[PointerButton button] => button switch
    {
        PointerButton.Left => Left,
        PointerButton.Right => Right,
        _ => Middle,
    };
}
