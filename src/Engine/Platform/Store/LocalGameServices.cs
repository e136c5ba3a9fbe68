namespace Quorin.Engine;

/// <summary>Nobody to sign in with. Unlocked achievements are remembered on this machine.</summary>
public sealed class LocalGameServices : IGameServices
{
    const string Key = "achievements.json";

    readonly SortedSet<string> achievements = Load();

    public bool IsSignedIn => false;
    public IReadOnlyCollection<string> Achievements => achievements;

    public void SignIn(Action<bool> done) => done(false);

    public void Unlock(string achievement)
    {
        if (!achievements.Add(achievement)) return;
        try
        {
            Storage.Files.Save(Key, achievements);
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            // A full disk must not stop whatever earned it.
            Log.Exception(exception);
        }
    }

    public void ResetAchievements()
    {
        achievements.Clear();
        Storage.Files.Delete(Key);
    }

    public void PostScore(string board, long score) { }
    public void ShowAchievements() { }
    public void ShowScores() { }
    public void Copy(string key, string text) { }

    static SortedSet<string> Load()
    {
        try
        {
            return Storage.Files.Exists(Key) ? Storage.Files.Load<SortedSet<string>>(Key) : [];
        }
        catch (InvalidDataException exception)
        {
            Log.Exception(exception);
            return [];
        }
    }
}
