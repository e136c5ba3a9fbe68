namespace Quorin.Engine;

/// <summary>One element as it stands on the screen in this frame.</summary>
public readonly record struct DisplayItem(Element Element, int Version, Matrix3x2 ToCanvas, Vector2 Size, Rect Clip, float Alpha)
{
    /// <summary>Whether a ring marks the element as selected, for players who choose by keys or gamepad.</summary>
    public bool HasRing { get; init; }
    public bool IsPainted { get; init; }
    public bool CatchesPointer { get; init; }

    /// <summary>All that its paint can touch, in units of the canvas.</summary>
    public Rect Bounds { get; init; }

    public bool LooksLike(in DisplayItem other) =>
        Version == other.Version && Alpha == other.Alpha && HasRing == other.HasRing && IsPainted == other.IsPainted
        && Size == other.Size && Clip == other.Clip && ToCanvas == other.ToCanvas;
}
