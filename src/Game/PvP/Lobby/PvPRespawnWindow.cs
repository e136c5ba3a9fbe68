using System.Collections;

namespace Quorin.UI.Windows;

/// <summary>The seconds between a death in a match and the next life: first the killer, then somebody who still fights.</summary>
public sealed partial class PvPRespawnWindow : WindowPopup
{
    const float KillerSeconds = 3, WatchSeconds = 1, LookAgainSeconds = 0.5f;

    /// <summary>The share of the fall that is over when the killer is shown.</summary>
    const float AlmostDown = 0.7f;

    public const float SecondsOfDeath = KillerSeconds + WatchSeconds;

    readonly List<Player> availablePlayersForSpectating = [];

    /// <summary>The body and the eye that looks at it.</summary>
    readonly List<SceneObject> scene = [];
    Player? lastPlayer;

    /// <summary>It stays from one death to the next, so that not always the same is watched.</summary>
    int lastPlayerIndex;

    static PvPGameMode? Match => PvPGameMode.Instance;

    public void Button_NextPlayer()
    {
        InterfaceSound.Click();
        NextPlayer();
    }

    public void Button_PreviousPlayer()
    {
        InterfaceSound.Click();
        PreviousPlayer();
    }

    public void NextPlayer() => Watch(1);
    public void PreviousPlayer() => Watch(-1);

    public void Respawn()
    {
        var player = Player.Instance;
        player.ResetPlayer();
        player.Stats.OnRespawn();
        player.Inventory.ResetPlayerInventory();
        player.Inventory.AddPvpRoomItems();
        player.armsAnimator.ResetParams();
        Ui.BottomPanelWindow.UpdateViewAllSlots();
        var place = Match?.GetSpawnPoint();
        PlayerSpawner.Instance.SpawnPlayerImmidiatly(place?.Position ?? player.fpsController.Object.Position, place?.Rotation ?? Quaternion.Identity);
        CloseWindow();
    }

    protected override void OnOpen()
    {
        base.OnOpen();
        var killer = Match?.GetKillerName() ?? "";
        KillerContainer.Active = killer.Length > 0;
        KillerText.SetKey("PvP/Battle/YourKillerName", killer);
        var player = Player.Instance;
        player.Stats.LastDamageType = AbstractDamagable.DamageType.None;
        player.fpsController.Object.Active = false;
        player.cameraControll.SetActive(false);
        ClearScreen();
        AudioManager.Instance.Stop("event:/Music/battle_music", AudioManager.FadeOut);
        ChatManager.Instance?.OnPlayerDied();
        Run(ShowKiller());
    }

    protected override void OnClose()
    {
        base.OnClose();
        StopSpectating();
        availablePlayersForSpectating.Clear();
        StopAll();
        EndScene();
        // Whoever leaves the match while dead takes nothing of it along.
        if (!Net.InRoom) return;

        Game.MainMenuLookAtPoint.SetEnabled(false);
        Ui.PvPDamageIndicator.OpenWindow();
        Ui.PvPCrosshair.OpenWindow();
    }

    void EndScene()
    {
        foreach (var thing in scene)
            if (thing.IsAlive()) Destroy(thing);
        scene.Clear();
    }

    static void ClearScreen()
    {
        WindowPopup[] windows = [Ui.PauseWindow, Ui.PvPMatchResultsTable, Ui.BottomPanelWindow, Ui.InGameWindow, Ui.PvPDamageIndicator, Ui.PvPCrosshair];
        foreach (var window in windows) window.CloseWindow();
        Ui.DamageIndicator.SetActiveAll(false);
        Ui.DisabledAllBottomButtons();
    }

    IEnumerator ShowKiller()
    {
        Game.MainMenuLookAtPoint.SetEnabled(false);
        var eye = Scene.Create(PvPCameraKillerDemonstration.Template, Player.Instance.fpsController.Object.Position, Quaternion.Identity);
        eye.Get<PvPCameraKillerDemonstration>()!.Init(Match?.GetKillerPlayer());
        scene.Add(eye);
        yield return null;
        if (SpawnCorpse() is { } corpse) scene.Add(corpse);
        yield return Wait.Seconds(KillerSeconds);

        EndScene();
        Game.MainMenuLookAtPoint.SetEnabled(true);
        availablePlayersForSpectating.AddRange(Match?.GetAvailablePlayersForSpectating() ?? []);
        NextPlayer();
        for (var watched = 0f; watched < WatchSeconds; watched += LookAgainSeconds)
        {
            yield return Wait.Seconds(LookAgainSeconds);
            if (lastPlayer.OrNull() is null or { Stats.IsDead: true }) NextPlayer();
        }
        Respawn();
    }

    /// <summary>What lies there looks as the player did.</summary>
    static SceneObject? SpawnCorpse()
    {
        if (Player.Instance.CurrentCustomizationPlayer.OrNull() is not { } worn) return null;

        var corpse = Scene.Create(worn.SexPlayerType == SexPlayerType.Female ? PlayerBody.Female : PlayerBody.Male, worn.Object.Position, worn.Object.Rotation);
        var (skin, skins, colours) = worn.GetSelectedIndexes();
        corpse.Get<CustomizationPlayer>()!.UpdatePlayerModel_new(worn.playerName, skin, skins, colours);
        var body = corpse.Get<Animator>()!;
        body.Set(PlayerAnimConstant.IsDead, true);
        // On its feet it would stand between the view and the killer.
        body.Play(nameof(PlayerAnimConstant.IsDead), AlmostDown);
        return corpse;
    }

    /// <summary>Takes whoever is due and still lives; the turn passes on by one, forwards or back.</summary>
    void Watch(int way)
    {
        var count = availablePlayersForSpectating.Count;
        if (count == 0) return;

        StopSpectating();
        lastPlayerIndex %= count;
        for (var tried = 0; tried < count; tried++)
        {
            var player = availablePlayersForSpectating[lastPlayerIndex];
            lastPlayerIndex = (lastPlayerIndex + way + count) % count;
            if (!player.IsAlive() || player.Stats.IsDead) continue;

            StartSpectating(player);
            return;
        }
    }
}
