namespace Quorin.Engine;

/// <summary>What the game wants of its window, and the player of the game: settings and keys both change it.</summary>
public static class Screen
{
    /// <summary>Pixels of the monitor.</summary>
    public static (int Width, int Height) Size { get; set; } = (1920, 1080);

    public static int MonitorCount { get; set; } = 1;

    /// <summary>The monitor to play on; the window moves there.</summary>
    public static int Monitor { get; set; }

    /// <summary>Fills the monitor; its mode stays as it is.</summary>
    public static bool IsFullScreen { get; set; }

    /// <summary>Frames wait for the monitor, so that none is torn.</summary>
    public static bool WaitsForMonitor { get; set; } = true;

    /// <summary>Set once the player wants to leave; the program ends after this frame.</summary>
    public static bool IsClosing { get; private set; }

    public static void Close() => IsClosing = true;
}
