namespace Quorin.Engine;

public sealed class GamepadState
{
    public readonly bool[] Buttons = new bool[18];
    public readonly float[] Axes = new float[6];

    /// <summary>Null while no gamepad is plugged in.</summary>
    public string? Name;

    public bool this[GamepadButton button]
    {
        get => Buttons[(int)button];
        set => Buttons[(int)button] = value;
    }

    /// <summary>Sticks −1..1 with up positive, triggers 0..1.</summary>
    public float this[GamepadAxis axis]
    {
        get => Axes[(int)axis];
        set => Axes[(int)axis] = value;
    }

    public void ReleaseAll()
    {
        Array.Clear(Buttons);
        Array.Clear(Axes);
    }
}
