using Quorin.Engine;

namespace Quorin.Desktop;

/// <summary>Keeps what this run of the game said about itself, and shows its faults on the console.</summary>
static class LogFile
{
    public static void Open(string folder)
    {
        var file = TextWriter.Synchronized(new StreamWriter(Path.Combine(folder, "game.log")) { AutoFlush = true });
        Log.Written += entry =>
        {
            var isFault = entry.Kind is not (LogKind.Log or LogKind.Warning);
            var line = $"{entry.Time:HH:mm:ss.fff} {entry.Kind}: {entry.Message}{(isFault ? $"\n{entry.Stack}" : "")}";
            Keep(file, line);
            if (isFault) Console.Error.WriteLine(line);
        };
    }

    /// <summary>A full disk must not end the game over a line of its log.</summary>
    static void Keep(TextWriter file, string line)
    {
        try
        {
            file.WriteLine(line);
        }
        catch (IOException)
        {
            // The console still has the faults.
        }
    }
}
