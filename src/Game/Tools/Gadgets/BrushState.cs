namespace Quorin.Weapons;

public enum BrushState
{
    None,

    /// <summary>In the hand, without a colour to paint with.</summary>
    Idle,
    PaintMode,
}
