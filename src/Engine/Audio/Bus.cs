namespace Quorin.Engine;

/// <summary>A common volume for many sounds.</summary>
public sealed class Bus
{
    public float Volume
    {
        get;
        set => field = Math.Clamp(value, 0, 1);
    } = 1;
}
