namespace Quorin.AI.Transport;

public sealed partial class TradeRaftSchedule
{
    /// <summary>Whose trader this is. The current slot may already be another one.</summary>
    int slot = -1;

    public static string GetSavePath(int indexSlot) => $"Saves/{indexSlot}/TradeRaft.json?encrypt=true";

    static bool KeepsWorld => Net.HasAuthority && GameManager.Instance is { IsIsland: false } && RoomRules.Current.KeepsWorld;

    public void Save()
    {
        if (!KeepsWorld || slot < 0 || !tradeShipRaft.IsAlive()) return;

        if (tradeShipRaft.currentState != TradeShipRaftState.StopOnRaft)
        {
            z_SaveStore.DeleteFile(GetSavePath(slot));
            return;
        }
        var visit = tradeShipRaft.TraderOnRaft.Describe();
        (visit.position, visit.rotation) = (tradeShipRaft.Object.Position, tradeShipRaft.Object.Angles);
        (visit.state, visit.dayOfGameSpawned) = (tradeShipRaft.currentState, tradeShipRaft.dayOfGameSpawned);
        var text = Json.Write(visit);
        z_SaveStore.Save(text, GetSavePath(slot));
    }

    public void Load()
    {
        if (!KeepsWorld || !tradeShipRaft.IsAlive()) return;

        slot = SaveLoadManager.Instance.CurrentSaveSlot;
        if (z_SaveStore.TryLoad<TradeShipRaftSaveDate>(GetSavePath(slot))?.Checked() is not { state: TradeShipRaftState.StopOnRaft } visit) return;

        tradeShipRaft.SetActive(true);
        tradeShipRaft.Restore(visit.position, Rotations.FromAngles(visit.rotation));
        tradeShipRaft.dayOfGameSpawned = visit.dayOfGameSpawned;
        var trader = tradeShipRaft.TraderOnRaft;
        trader.Restore(visit, (int)Time.RealNow, Player.Instance?.SexPlayerType ?? SexPlayerType.Male);
        (trader.CanBuyFlayer, trader.WelcomeDialogSpoken) = (visit.canBuyFlayer, visit.welcomeDialogSpoken);
        trader.TellVisit();
    }

    /// <summary>A new world: nobody has come yet, and nobody of the last one stays.</summary>
    public void BeginWorld()
    {
        DespawnTradeRaft();
        tradeShipRaft?.dayOfGameSpawned = 0;
        slot = SaveLoadManager.Instance.CurrentSaveSlot;
    }

    protected override void OnEnabled()
    {
        CharacterStats.PlayerLevelChanged += OnPlayerLevelChanged;
        SaveLoadManager.GameStartedLoaded += GameStartedLoaded;
        SaveLoadManager.GameWorldSaved += Save;
    }

    protected override void OnDisabled()
    {
        CharacterStats.PlayerLevelChanged -= OnPlayerLevelChanged;
        SaveLoadManager.GameStartedLoaded -= GameStartedLoaded;
        SaveLoadManager.GameWorldSaved -= Save;
    }

    void GameStartedLoaded(int indexSlot)
    {
        if (GameManager.Instance is { GameState: GameState.MainMenu }) Save();
    }
}
