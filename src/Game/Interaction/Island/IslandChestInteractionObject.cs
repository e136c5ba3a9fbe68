namespace Quorin.Interaction;

/// <summary>A treasure chest on an island. It stays locked until somebody solves its lock, and what is in it is decided then.</summary>
public abstract partial class IslandChestInteractionObject : SharedChestInteractionObject
{
    const int MostPearlsADay = 50;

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

    public override void RPC_Interact(object[] data)
    {
        if (data is [(int)RPCInteractType.UpdateState, .. var state]) ReadState(state);
        else if (data is [int, int viewId, ..] && QuorinPlayerManager.GetPlayerByNetViewID(viewId) is { IsLocal: false } opener) Chest.ActiveUser = opener;
    }

    public override void UpdateRemoteInteractionObject()
    {
        if (Player.Instance?.AdditionalRPCs.OrNull() is not { } hub) return;

        SendState();
        hub.UpdateChest(Chest);
    }

    protected override void Open(Player player)
    {
        Tell(RPCInteractType.OpenLockWindow);
        InteractInner(player);
    }

    /// <summary>The chest belongs to this player now; what has to happen before it opens?</summary>
    protected abstract void InteractInner(Player instigator);

    protected virtual void ReadState(object[] state)
    {
        if (state is [false]) TakeUnlocked();
    }

    /// <summary>Who opened it decided what is in it, got the money, and tells. Nothing locks it again, least of all older news.</summary>
    protected void TakeUnlocked()
    {
        isLocked = false;
        generatedLoot = true;
        ForgetMoney();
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
        if (countPearl + countShellPearl + customizationItems.Count == 0) Show();
        // The page that led here is gone in the same moment: nobody comes back for the same money.
        else MoneyManager.Instance.Trade(Show);
        ForgetMoney();

        // Should the connection break now, the others still find the treasure.
        Player.Instance.AdditionalRPCs.OrNull()?.UpdateChest(Chest);
        Tell(RPCInteractType.OpenChest);
    }

    void Show()
    {
        if (countPearl > 0) countPearl = SaveLoadManager.Instance.SavingData.StripPearlByLimit(DateTime.Now.Day, countPearl, MostPearlsADay);
        BaseUIManager.Instance.TreasureChestInventoryWindow.OpenWindow(countPearl, countShellPearl, customizationItems);
    }

    void ForgetMoney() => (countPearl, countShellPearl, customizationItems) = (0, 0, []);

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
}
