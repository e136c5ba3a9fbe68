namespace Quorin.Engine;

/// <summary>Fades, blocks or lets the pointer through for everything below its object.</summary>
public sealed class FadeGroup : Component
{
    public float Alpha { get; set; } = 1;
    public bool Interactable { get; set; } = true;
    public bool CatchesPointer { get; set; } = true;

    /// <summary>Nobody can see or touch what is below.</summary>
    public bool IsGone => Alpha <= 0 && !CatchesPointer;
}
