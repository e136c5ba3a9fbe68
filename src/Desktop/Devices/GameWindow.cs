using Quorin.Engine;
using Raylib_cs;

namespace Quorin.Desktop;

/// <summary>The native window: size, full screen, frame limit.</summary>
sealed class GameWindow : IDisposable
{
    const int SmallestWidth = 640, SmallestHeight = 360;

    bool hadFocus = true;

    public GameWindow(string title, int width, int height, bool vsync)
    {
        GraphicsLog.Attach();
        Raylib.SetConfigFlags(ConfigFlags.ResizableWindow | (vsync ? ConfigFlags.VSyncHint : 0));
        Raylib.InitWindow(width, height, title);
        Raylib.SetWindowMinSize(SmallestWidth, SmallestHeight);
        // Escape belongs to the game.
        Raylib.SetExitKey(KeyboardKey.Null);
        WindowIcon.Apply();
        Clipboard.Read = static () => Raylib.GetClipboardText_() ?? "";
        Clipboard.Write = Raylib.SetClipboardText;
    }

    public event Action<bool>? FocusChanged;

    public static int Width => Raylib.GetScreenWidth();
    public static int Height => Raylib.GetScreenHeight();
    public static bool ShouldClose => Raylib.WindowShouldClose();

    /// <summary>Frames a second at most; 0 leaves it to the monitor.</summary>
    public static int FrameLimit
    {
        get;
        set
        {
            if (value == field) return;
            field = value;
            Raylib.SetTargetFPS(value);
        }
    }

    /// <summary>The whole monitor without touching its mode.</summary>
    public static bool IsFullScreen
    {
        get => Raylib.IsWindowState(ConfigFlags.BorderlessWindowMode);
        set
        {
            if (value != IsFullScreen) Raylib.ToggleBorderlessWindowed();
        }
    }

    /// <summary>Looks for what the player does to the window itself.</summary>
    public void Attend()
    {
        var alt = Raylib.IsKeyDown(KeyboardKey.LeftAlt) || Raylib.IsKeyDown(KeyboardKey.RightAlt);
        if (Raylib.IsKeyPressed(KeyboardKey.F11) || alt && Raylib.IsKeyPressed(KeyboardKey.Enter)) IsFullScreen = !IsFullScreen;

        bool hasFocus = Raylib.IsWindowFocused();
        if (hasFocus == hadFocus) return;
        hadFocus = hasFocus;
        FocusChanged?.Invoke(hasFocus);
    }

    public void Dispose() => Raylib.CloseWindow();
}
