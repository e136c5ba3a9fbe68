namespace Quorin.Interaction;

/// <summary>A treasure chest on an island. It stays locked until somebody solves its lock, and what is in it is decided then.</summary>
public abstract partial class IslandChestInteractionObject : InteractionObject
{
    const int MostPearlsADay = 50;

    [Wired] public Chest Chest = null!;
    public bool isLocked = true;

    /// <summary>Paid at the next opening, and then never again.</summary>
    public int countShellPearl, countPearl;
    public List<CustomizationItem> customizationItems = [];

    IslandData islandData = null!;

    /// <summary>Here, or on another player's machine, who then sends it.</summary>
    bool generatedLoot;

    /// <summary>What a message about the chest says.</summary>
    public enum RPCInteractType { OpenChest, OpenLockWindow, UpdateState }

    /// <summary>The state that follows <see cref="RPCInteractType.UpdateState"/>.</summary>
    protected virtual object[] State => [isLocked];

    public override void Interact(Player instigator, bool forceAction)
    {
        if (Chest.ActiveUser.IsAlive())
        {
            Refuse(instigator);
            return;
        }
        if (!Offer(instigator, forceAction)) return;

        Chest.ActiveUser = instigator;
        if (!instigator.IsLocal) return;

        instigator.Interactions.OpenedChest = Chest;
        InteractInner(instigator);
    }

    public override void RPC_Interact(object[] data)
    {
        if (data is [(int)RPCInteractType.UpdateState, .. var state]) ReadState(state);
        else if (data is [int, int viewId, ..] && QuorinPlayerManager.GetPlayerByNetViewID(viewId) is { IsLocal: false } opener) YieldTo(opener, viewId);
    }

    public override void UpdateRemoteInteractionObject()
    {
        if (Player.Instance?.AdditionalRPCs.OrNull() is not { } hub) return;

        SendState();
        hub.UpdateChest(Chest);
    }

    /// <summary>The chest belongs to this player now; what has to happen before it opens?</summary>
    protected abstract void InteractInner(Player instigator);

    protected virtual void ReadState(object[] state)
    {
        if (state is [bool locked]) TakeLock(locked);
    }

    /// <summary>Who opened it decided what is in it, and tells.</summary>
    protected void TakeLock(bool locked)
    {
        isLocked = locked;
        generatedLoot |= !locked;
    }

    protected void Unlock()
    {
        isLocked = false;
        BaseUIManager.Instance.buttonInteract.Active = false;
        OpenTreasureChest();
        SendState();
    }

    protected void OpenTreasureChest()
    {
        if (!generatedLoot)
        {
            StatsManager.Instance.AddStat(StatisticsId.TreasureChestOpened, 1);
            generatedLoot = true;
            GenerateReward();
        }
        AudioManager.Instance?.Play("event:/Character/Items/env_open_storage");
        if (countPearl > 0) countPearl = SaveLoadManager.Instance.SavingData.StripPearlByLimit(DateTime.Now.Day, countPearl, MostPearlsADay);
        BaseUIManager.Instance.TreasureChestInventoryWindow.OpenWindow(countPearl, countShellPearl, customizationItems);
        (countPearl, countShellPearl, customizationItems) = (0, 0, []);

        // Should the connection break now, the others still find the treasure.
        Player.Instance.AdditionalRPCs.OrNull()?.UpdateChest(Chest);
        Tell(RPCInteractType.OpenChest);
    }

    protected void Tell(RPCInteractType what) => Send([(int)what, QuorinPlayerManager.GetNetViewID(Player.Instance)]);
    protected void SendState() => Send([(int)RPCInteractType.UpdateState, .. State]);

    protected static void Free(Player player) => player.Interactions.OnCloseChest();

    protected override void OnCreated()
    {
        islandData = Object.InParents<IslandData>()!;
        Chest.Reset();
        var marker = Get<CompasWorldObject>() ?? Object.Add<CompasWorldObject>();
        (marker.followTransform, marker.markerType) = (Object, CompasMarkerType.IslandReward);
    }

    void Send(object[] data) => Player.Instance?.AdditionalRPCs.OrNull()?.UpdateInteractionObject(this, data);

    /// <summary>Two opened it at once: the one with the higher number yields.</summary>
    void YieldTo(Player opener, int viewId)
    {
        var mine = Player.Instance;
        var isMine = mine.Interactions.OpenedChest == Chest;
        if (isMine && viewId >= QuorinPlayerManager.GetNetViewID(mine)) return;

        Chest.ActiveUser = opener;
        if (!isMine) return;

        mine.Interactions.OpenedChest = null;
        var ui = BaseUIManager.Instance;
        WindowPopup?[] windows =
        [
            ui.ChestInventoryWindow, ui.TreasureChestInventoryWindow, ui.UnlockCodeChestWindow,
            .. Enum.GetValues<ChestPuzzleType>().Select(ui.GetPuzzleWindow),
        ];
        foreach (var window in windows)
        {
            if (window is not { isOpen: true }) continue;
            if (window is BasePuzzleWindow puzzle) puzzle.Button_CloseWindow();
            else window.CloseWindow();
        }
    }
}
