namespace Quorin;

/// <summary>A log on the screen.</summary>
public sealed class LoggerManager : SimpleSingleton<LoggerManager>
{
    public Label loggerText = null!;

    public void Log(string str)
    {
        if (loggerText.Text.Length > 0) loggerText.Text += "\r\n";
        loggerText.Text += "[Logger] " + str;
    }

    public void LogError(string str) => Log($"<color=red>Error: {str}</color>");
}
