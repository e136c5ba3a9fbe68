namespace Quorin;

/// <summary>The film before a new game.</summary>
public partial class IntroCutsceneManager : SimpleSingleton<IntroCutsceneManager>
{
    const string Preference = "FromCutscene";

    public Timeline? cutsceneTimeline;

    /// <summary>The next survival scene begins with the intro. It outlives a crash in between.</summary>
    public static bool FromCutscene
    {
        get => Storage.Preferences.GetInt(Preference) == 1;
        set => Storage.Preferences.SetInt(Preference, value ? 1 : 0);
    }
}
