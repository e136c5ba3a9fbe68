namespace Quorin.Interaction;

/// <summary>Opens a chest, for one player at a time.</summary>
public sealed class ChestInteractionObject : InteractionObject
{
    public Chest Chest = null!;

    public override bool CanInteract(float distanceHit, Player player) =>
        !player.Interactions.BuildMode && !player.Interactions.paintingMode && !HoldsAxe(player) && base.CanInteract(distanceHit, player);

    public override void Interact(Player instigator, bool forceAction)
    {
        if (Chest.ActiveUser.IsAlive() && Chest.ActiveUser != instigator)
        {
            Refuse(instigator);
            return;
        }

        if (instigator.IsLocal) BaseUIManager.Instance.EnvironmentTextController.ShowChestName(Chest.humanName);
        if (!Offer(instigator, forceAction)) return;

        if (!instigator.IsLocal) LetOpen(instigator);
        else instigator.armsAnimator.PlaceAnimation(() => Reach(instigator), null);
    }

    /// <summary>Whoever has opened it was allowed to.</summary>
    public override void RPC_Interact(object[] data)
    {
        if (data is [int viewId, ..] && QuorinPlayerManager.GetPlayerByNetViewID(viewId) is { IsLocal: false } opener) Chest.ActiveUser = opener;
    }

    /// <summary>The master has kept it for this player, who may be busy with something else by now.</summary>
    internal void OnLetOpen(Player player)
    {
        if (player.Interactions.OpenedChest == Chest) return;

        if (GameManager.Instance.GameState == GameState.InGame) Open(player);
        else player.AdditionalRPCs.OrNull()?.UpdateChest(Chest);
    }

    /// <summary>Two may reach for it in one moment, and nothing may move before the master has said whose turn it is.</summary>
    void Reach(Player player)
    {
        BeginAction(player);
        if (Net.HasAuthority) Open(player);
    }

    void LetOpen(Player guest)
    {
        if (!Net.IsMaster) return;

        Chest.ActiveUser = guest;
        guest.AdditionalRPCs.OrNull()?.LetOpen(this);
    }

    void Open(Player player)
    {
        Chest.ActiveUser = player;
        player.Interactions.OpenedChest = Chest;
        PlayFor(player, "event:/Character/Items/env_open_storage");
        GameManager.Instance.ChangeState(GameState.ChestInventory);
        player.AdditionalRPCs.OrNull()?.UpdateInteractionObject(this, [QuorinPlayerManager.GetNetViewID(player)]);
    }
}
