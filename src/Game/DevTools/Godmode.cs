namespace Quorin;

/// <summary>The developers' cheats.</summary>
public class Godmode : Singleton<Godmode>
{
    const string Preference = "Godmode";

    public bool godmode;

    public void Init() => godmode = Storage.Preferences.GetInt(Preference) == 1;
    public bool AmIGod() => godmode;

    public void SetGodMode(bool on)
    {
        godmode = on;
        Storage.Preferences.SetInt(Preference, on ? 1 : 0);
    }
}
