namespace Quorin.Engine;

/// <summary>Account, achievements and scores of the platform the game runs on.</summary>
public interface IGameServices
{
    bool IsSignedIn { get; }
    void SignIn(Action<bool> done);
    IReadOnlyCollection<string> Achievements { get; }
    void Unlock(string achievement);
    void ResetAchievements();
    void PostScore(string board, long score);
    void ShowAchievements();
    void ShowScores();

    /// <summary>Keeps a copy of a saved file with the account.</summary>
    void Copy(string key, string text);
}
