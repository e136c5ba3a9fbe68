using System.Collections;
using System.Globalization;

namespace Quorin;

/// <summary>
/// Values that can be changed from outside. Whoever asks brings the value that holds otherwise. The last good answer is
/// kept for the next start.
/// </summary>
public class RemoteConfig : Singleton<RemoteConfig>
{
    const string CacheKey = "remoteConfigDataJson";
    const int MaxFetchTry = 5;
    const float DelayBetweenFetch = 5, LongestWaitAtStart = 5;

    static Dictionary<string, string> data = [];

    /// <summary>Tells the log what is going on. Never an address: it holds the key.</summary>
    public bool debug;

    bool isFetched, isFetching;
    int fetchTry;
    float lastFetchTime = -100000;

    public IEnumerator Init()
    {
        var cached = PrefsStore.GetString(CacheKey);
        Tell($"Data from cache\n{cached}");
        data = FetchResponse.FromJSON(cached) ?? [];
        FetchIfNeed();
        // A slow answer still counts when it comes.
        var patience = Time.RealNow + LongestWaitAtStart;
        yield return Wait.Until(() => !isFetching || Time.RealNow > patience);
    }

    /// <summary>Tries again after a failure, but not often.</summary>
    public void FetchIfNeed()
    {
        if (isFetched || isFetching || fetchTry >= MaxFetchTry || lastFetchTime >= Time.RealNow - DelayBetweenFetch) return;

        fetchTry++;
        lastFetchTime = Time.RealNow;
        isFetching = true;
        Tell("Start fetching");
        Platform.RemoteConfig.Fetch(Take);
    }

    public static string GetString(string name, string defaultValue) => Find(name) ?? defaultValue;

    public static int GetInt(string name, int defaultValue) =>
        int.TryParse(Find(name), NumberStyles.Integer, CultureInfo.InvariantCulture, out var value) ? value : defaultValue;

    public static float GetFloat(string name, float defaultValue) => (float)GetDouble(name, defaultValue);

    /// <summary>With a decimal point, or else as this machine writes numbers. Thousands are never grouped: 0,25 is not 25.</summary>
    public static double GetDouble(string name, double defaultValue)
    {
        var text = Find(name);
        var isNumber = double.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out var value)
            || double.TryParse(text, NumberStyles.Float, CultureInfo.CurrentCulture, out value);
        return isNumber && float.IsFinite((float)value) ? value : defaultValue;
    }

    public static bool GetBool(string name, bool defaultValue) => Find(name) is { } value ? value == "1" : defaultValue;

    /// <summary>A whole record or list. One that cannot be read, or that is not sound, counts as none.</summary>
    public static T Read<T>(string name, T standard, Predicate<T>? isSound = null) where T : class =>
        Find(name) is { } text && Json.TryRead<T>(text, name) is { } value && isSound?.Invoke(value) != false ? value : standard;

    /// <summary>Entries that say nothing are left out.</summary>
    public static T[] ReadList<T>(string name, T[] standard) where T : class => [.. Read<T?[]>(name, standard).OfType<T>()];

    static string? Find(string name)
    {
        Instance?.FetchIfNeed();
        return data.GetValueOrDefault(name);
    }

    void Take(HttpAnswer answer)
    {
        isFetching = false;
        if (!answer.IsSuccess)
        {
            Tell(answer.Error);
            return;
        }

        Tell(answer.Text);
        if (FetchResponse.FromJSON(answer.Text) is not { } values) return;

        (data, isFetched) = (values, true);
        if (PrefsStore.GetString(CacheKey) != answer.Text) z_SaveStore.Attempt(() => PrefsStore.SetString(CacheKey, answer.Text));
        Tell("Fetched");
    }

    void Tell(string message)
    {
        if (debug) Log.Info(message);
    }
}
