using System.Text;

namespace Quorin.Engine;

/// <summary>What keyboard, mouse and gamepad are doing in one frame.</summary>
public sealed class DeviceState
{
    public const int KeyCount = 349;
    public const int MouseButtonCount = 7;

    public readonly bool[] Keys = new bool[KeyCount];
    public readonly bool[] MouseButtons = new bool[MouseButtonCount];
    public readonly StringBuilder Text = new();
    public readonly GamepadState Gamepad = new();

    /// <summary>Where the pointer stands, in pixels of the window from its top left corner.</summary>
    public Vector2 Pointer;
    public Vector2 Motion;
    public Vector2 Wheel;

    public bool this[Key key]
    {
        get => Keys[(int)key];
        set => Keys[(int)key] = value;
    }

    public bool this[MouseButton button]
    {
        get => MouseButtons[(int)button];
        set => MouseButtons[(int)button] = value;
    }

    /// <summary>Forgets everything that is only true for one frame.</summary>
    public void ClearMotion()
    {
        Motion = Wheel = Vector2.Zero;
        Text.Clear();
    }

    public void ReleaseAll()
    {
        ClearMotion();
        Array.Clear(Keys);
        Array.Clear(MouseButtons);
        Gamepad.ReleaseAll();
    }

    internal void CopyHeldTo(DeviceState other)
    {
        Keys.CopyTo(other.Keys, 0);
        MouseButtons.CopyTo(other.MouseButtons, 0);
        Gamepad.Buttons.CopyTo(other.Gamepad.Buttons, 0);
        Gamepad.Axes.CopyTo(other.Gamepad.Axes, 0);
        other.Gamepad.Name = Gamepad.Name;
    }
}
