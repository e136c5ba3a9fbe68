using Quorin.UI.Windows;

namespace Quorin.Tests;

/// <summary>A player on a raft in the open sea, with hands on the keys.</summary>
public abstract class DeckTest : IDisposable
{
    const float FrameSeconds = 1 / 60f;

    readonly List<string> faults = [];

    protected ManualDevices Hands { get; } = new();

    protected DeckTest()
    {
        GameLoop.Reset();
        Log.Written += Note;
        Input.Devices = Hands;
        GameProgram.Start(new GameOptions(GameScenes.Deck));
        Run(0.5f);
    }

    protected static Player Player => Player.Instance;
    protected static Vector3 Place => Player.fpsController.Object.Position;

    /// <summary>Every control, none of them shown yet, and no window behind them.</summary>
    protected BaseUIManager ShowHud()
    {
        var hud = new SceneObject("Interface").Add<BaseUIManager>();
        foreach (var window in hud.Object.AllInChildren<WindowPopup>()) window.Enabled = false;
        // Windows without a look complain when they are made.
        faults.Clear();
        return hud;
    }

    protected void Run(float seconds)
    {
        for (var left = seconds; left > 0; left -= FrameSeconds) GameLoop.Frame(FrameSeconds);
        Assert.True(faults.Count == 0, string.Join('\n', faults));
    }

    protected void Step(int frames = 1)
    {
        for (var i = 0; i < frames; i++) Run(FrameSeconds);
    }

    protected void Press(InputElement element) => Hands.Set(element, true);
    protected void Release(InputElement element) => Hands.Set(element, false);

    protected void Hold(float seconds, params Key[] keys)
    {
        foreach (var key in keys) Hands.Press(key);
        Run(seconds);
        foreach (var key in keys) Hands.Release(key);
        Step();
    }

    protected void Look(float right, float up)
    {
        Hands.Move(new(right, -up));
        Step();
    }

    public void Dispose()
    {
        Hands.ReleaseAll();
        Log.Written -= Note;
        GameLoop.Reset();
    }

    void Note(LogEntry entry)
    {
        if (entry.Kind is LogKind.Exception or LogKind.Error) faults.Add($"{entry.Message}\n{string.Join("\n", entry.Stack.Split("\n").Take(6))}");
    }
}
