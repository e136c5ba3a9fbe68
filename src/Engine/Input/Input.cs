namespace Quorin.Engine;

/// <summary>Keyboard, mouse and gamepad as they are in this frame, and the player whose actions they drive.</summary>
public static class Input
{
    static readonly DeviceState now = new();
    static readonly DeviceState before = new();
    static bool cursorLocked;

    static Input()
    {
        GameLoop.At(FrameStage.Devices, Read);
        GameLoop.Restarted += Forget;
    }

    public static IDevices Devices
    {
        get;
        set
        {
            field = value;
            value.LockCursor(cursorLocked);
        }
    } = new ManualDevices();

    public static InputPlayer Player { get; } = new();

    public static Vector2 Pointer => now.Pointer;
    public static Vector2 Wheel => now.Wheel;
    public static string TypedText { get; private set; } = "";
    public static GamepadState Gamepad => now.Gamepad;

    public static bool CursorLocked
    {
        get => cursorLocked;
        set
        {
            if (value == cursorLocked) return;
            cursorLocked = value;
            Devices.LockCursor(value);
        }
    }

    public static bool Held(Key key) => now[key];
    public static bool Down(Key key) => now[key] && !before[key];

    public static bool Held(MouseButton button) => now[button];
    public static bool Down(MouseButton button) => now[button] && !before[button];

    public static bool Held(GamepadButton button) => now.Gamepad[button];
    public static bool Down(GamepadButton button) => now.Gamepad[button] && !before.Gamepad[button];

    static void Forget()
    {
        now.ReleaseAll();
        before.ReleaseAll();
        Player.Forget();
        CursorLocked = false;
    }

    static void Read()
    {
        now.CopyHeldTo(before);
        now.ClearMotion();
        Devices.Read(now);
        TypedText = now.Text.Length == 0 ? "" : now.Text.ToString();
        Player.Read(now, before);
    }
}
