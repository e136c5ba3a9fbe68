namespace Quorin.Engine;

/// <summary>A common volume for many sounds.</summary>
public sealed class Bus(string path)
{
    public string Path { get; } = path;

    public float Volume
    {
        get;
        set => field = Math.Clamp(value, 0, 1);
    } = 1;
}
