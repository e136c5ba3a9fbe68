namespace Quorin.Engine;

/// <summary>Sends nothing to anybody. With the setting on, a file shows what would be sent.</summary>
public sealed class AnalyticsLog : IAnalytics
{
    public void Report(string name, IReadOnlyDictionary<string, object> values) => Write(new { name, values });
    public void SetProfile(string attribute, object value) => Write(new { attribute, value });
    public void CountProfile(string attribute, int more) => Write(new { attribute, more });

    static void Write(object line)
    {
        if (!Storage.Settings.AnalyticsLog) return;
        try
        {
            File.AppendAllText(Path.Combine(Storage.Folder, "analytics.log"), Json.Write(line) + "\n");
        }
        catch (IOException exception)
        {
            Log.Exception(exception);
        }
    }
}
