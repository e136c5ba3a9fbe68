namespace Quorin.InputSystem;

/// <summary>The keys and buttons that the player chose, kept for the next start.</summary>
static class OwnBindings
{
    const string Preference = "Controls";

    public static void Load() => Engine.Input.Player.LoadBindings(Storage.Preferences.GetText(Preference));

    public static void Save()
    {
        Storage.Preferences.SetText(Preference, Engine.Input.Player.SaveBindings());
        z_SaveStore.Attempt(Storage.Preferences.Flush);
    }
}
