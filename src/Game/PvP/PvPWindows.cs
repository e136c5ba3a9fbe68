namespace Quorin;

public class PvPLoadingScreen : WindowPopup;
public class PvPAFKWarningPopup : WindowPopup;

/// <summary>The time between a defeat and the next try.</summary>
public class PvPRespawnWindow : WindowPopup
{
    const float SecondsDown = 4;

    protected override void OnOpen() => After(SecondsDown, Respawn);

    void Respawn()
    {
        CloseWindow();
        if (PvPGameMode.Instance is not { isMatchOver: false } match) return;

        var player = Player.Instance;
        player.ResetPlayer();
        SaveLoadManager.Instance.CreateNewSaveDataPlayer(player);
        player.Stats.OnRespawn();
        if (match.GetSpawnPoint() is { } place) PvPArena.PutAt(place);
        GameManager.Instance.GameState = GameState.Pause;
        GameManager.Instance.ResumeGame();
    }
}
