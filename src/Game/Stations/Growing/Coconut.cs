namespace Quorin;

/// <summary>One of the three nuts on a palm.</summary>
public sealed class Coconut : Component
{
    public float currSize;
}
