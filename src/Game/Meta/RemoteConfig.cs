using System.Collections;
using System.Globalization;

namespace Quorin;

/// <summary>Values that can be changed from outside. Whoever asks brings the value that holds otherwise.</summary>
public class RemoteConfig : Singleton<RemoteConfig>
{
    static readonly Dictionary<string, string> data = [];

    public IEnumerator Init()
    {
        var answered = false;
        Platform.RemoteConfig.Fetch(answer =>
        {
            if (answer.IsSuccess) Take(answer.Text);
            answered = true;
        });
        yield return Wait.Until(() => answered);
    }

    public static string GetString(string name, string defaultValue) => data.GetValueOrDefault(name, defaultValue);

    public static int GetInt(string name, int defaultValue) =>
        int.TryParse(GetString(name, ""), CultureInfo.InvariantCulture, out var value) ? value : defaultValue;

    public static float GetFloat(string name, float defaultValue) =>
        float.TryParse(GetString(name, ""), CultureInfo.InvariantCulture, out var value) ? value : defaultValue;

    public static bool GetBool(string name, bool defaultValue) => data.TryGetValue(name, out var value) ? value == "1" : defaultValue;

    static void Take(string text)
    {
        try
        {
            foreach (var variable in Json.Read<FetchResponse>(text)?.data ?? []) data[variable.name] = variable.value;
        }
        catch (Newtonsoft.Json.JsonException problem)
        {
            Log.Exception(problem, nameof(RemoteConfig));
        }
    }

    sealed record FetchResponse(VariableData[] data);
    sealed record VariableData(string name, string value);
}
