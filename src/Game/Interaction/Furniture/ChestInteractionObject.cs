namespace Quorin.Interaction;

/// <summary>Opens a chest, for one player at a time.</summary>
public sealed class ChestInteractionObject : InteractionObject
{
    public Chest Chest = null!;

    public override bool CanInteract(float distanceHit, Player player) =>
        !player.Interactions.BuildMode && !player.Interactions.paintingMode && !HoldsAxe(player) && base.CanInteract(distanceHit, player);

    public override void Interact(Player instigator, bool forceAction)
    {
        if (Chest.ActiveUser.IsAlive())
        {
            Refuse(instigator);
            return;
        }

        if (instigator.IsLocal) BaseUIManager.Instance.EnvironmentTextController.ShowChestName(Chest.humanName);
        if (!Offer(instigator, forceAction)) return;

        Chest.ActiveUser = instigator;
        if (!instigator.IsLocal) return;

        instigator.Interactions.OpenedChest = Chest;
        instigator.armsAnimator.PlaceAnimation(() => Open(instigator), null);
    }

    /// <summary>Two opened it at once: the one with the higher number yields.</summary>
    public override void RPC_Interact(object[] data)
    {
        if (data is not [int viewId, ..] || QuorinPlayerManager.GetPlayerByNetViewID(viewId) is not { IsLocal: false } opener) return;

        var mine = Player.Instance;
        var isMine = mine.Interactions.OpenedChest == Chest;
        if (isMine && viewId >= QuorinPlayerManager.GetNetViewID(mine)) return;

        Chest.ActiveUser = opener;
        if (!isMine) return;

        mine.Interactions.OpenedChest = null;
        BaseUIManager.Instance.ChestInventoryWindow.CloseWindow();
        BaseUIManager.Instance.TreasureChestInventoryWindow.CloseWindow();
    }

    void Open(Player player)
    {
        BeginAction(player);
        PlayFor(player, "event:/Character/Items/env_open_storage");
        GameManager.Instance.ChangeState(GameState.ChestInventory);
        TellOpener(player);
    }

    public void TellOpener(Player player) => player.AdditionalRPCs.OrNull()?.UpdateInteractionObject(this, [QuorinPlayerManager.GetNetViewID(player)]);
}
