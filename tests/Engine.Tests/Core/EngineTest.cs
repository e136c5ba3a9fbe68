namespace Quorin.Tests;

/// <summary>Gives every test an empty world and the messages logged in it.</summary>
public abstract class EngineTest : IDisposable
{
    protected readonly List<LogEntry> Logged = [];

    protected EngineTest()
    {
        GameLoop.Reset();
        Log.Written += Logged.Add;
    }

    public virtual void Dispose()
    {
        Log.Written -= Logged.Add;
        GameLoop.Reset();
        GC.SuppressFinalize(this);
    }

    protected static void Frames(int count, float seconds = 1 / 60f)
    {
        for (var i = 0; i < count; i++) GameLoop.Frame(seconds);
    }
}
