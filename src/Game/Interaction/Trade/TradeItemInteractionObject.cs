namespace Quorin.Interaction;

/// <summary>Something for sale.</summary>
public sealed class TradeItemInteractionObject : InteractionObject
{
    public TradeItemModel model = null!;
    TraderOnRaft trader = null!;

    public static void Create(TraderOnRaft trader, SceneObject place, TradeItemModel model)
    {
        var o = new SceneObject("Goods", place);
        TradeGoods.Show(o, model.itemType);
        o.Add(new BoxCollider { Centre = new(0, 0.22f, 0), Size = new(1, 0.62f, 0.62f), IsTrigger = true });
        var goods = o.Add(new TradeItemInteractionObject { model = model, trader = trader });
        (goods.id, goods.isStaticId) = (model.indexPlace | int.MinValue, true);
        goods.SetInteractable();
    }

    public void Despawn() => DestroyNow(Object);

    // The master sells; a use that is only repeated here sells nothing.
    public override void Interact(Player instigator, bool forceAction)
    {
        if (!instigator.IsLocal) return;

        var ui = BaseUIManager.Instance;
        ui.TradeItemInfoWindow.Show(model.price, Name);
        if (!Offer(instigator, forceAction, ui.buttonTrade)) return;

        instigator.Interactions.doActionFrame = true;
        // Pearls, a chest or a friend may have taught it since it was laid out.
        if (instigator.PlayerDraftController.IsAlreadyLearned(model.itemType)) TopMessagingInfoController.Instance?.ShowMessage(Texts.Get("Messaging/CustomizationAlreadyBought"));
        else if (!MoneyManager.Instance.HasMoneyTrade(model.price)) ui.Show_NotEnoughShellPearl();
        else if (!DatabaseItem.IsDraftItem(model.itemType) && !PlayerInventory.Local.HasFreeSpace(model.itemType, model.count)) PlayerInventory.TellFull();
        else trader.Ask(model.indexPlace);
    }

    /// <summary>It belongs to the player at this machine now, and costs what it says.</summary>
    public void Hand(Player buyer)
    {
        AudioManager.Instance?.PlayPurchase();
        StatsManager.Instance?.AddStat(StatisticsId.BuyTrades, 1);
        MoneyManager.Instance.Trade(() =>
        {
            MoneyManager.Instance.ClaimMoneyTrade(model.price, true);
            if (DatabaseItem.IsDraftItem(model.itemType)) buyer.PlayerDraftController.TryLearnDraft(model.itemType);
            // While the answer was on its way, the bag may have filled up.
            else buyer.Inventory.GiveItemPlayer(model.itemType, model.count, DatabaseItem.Instance.GetNewCondition(model.itemType), model.data);
            // It must not stand here again when the game ends now.
            Despawn();
        });
        TopMessagingInfoController.Instance?.ShowMessage_Shop_ClaimShellPearl(model.price);
        if (DatabaseItem.IsDraftItem(model.itemType)) PlayerDraftController.TellLearned(model.itemType);
        BaseUIManager.Instance.buttonTrade.Active = false;
        BaseUIManager.Instance.TradeItemInfoWindow.Hide();
        SaveLoadManager.Instance.UpdatePlayerSaveData(buyer.GetSaveData());
    }

    string Name => model.count > 1 ? $"{model.count} × {DatabaseItem.Instance.GetLocalizedName(model.itemType)}" : DatabaseItem.Instance.GetLocalizedName(model.itemType)!;
}
