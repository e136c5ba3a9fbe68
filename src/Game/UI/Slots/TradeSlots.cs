namespace Quorin;

/// <summary>A cell of the bag beside the trader's scales: shows what he thinks of the item.</summary>
public sealed class InventoryTradeSlotUI : InventorySlotUI
{
    public SceneObject positiveTradeItem = null!, negativeTradeItem = null!;

    public override void UpdateView()
    {
        base.UpdateView();
        TradeMood.Show(IsEmpty() ? TradeMentionStatus.None : TradeMood.Of(this) ?? TradeMentionStatus.None, positiveTradeItem, negativeTradeItem);
    }

    public override void UpdateNewBuildingNotifications() { }
}

/// <summary>A cell of what is to be sold.</summary>
public sealed class TrasherSlotUI : BaseSlotUI, ISelect
{
    public SceneObject positiveTradeItem = null!, negativeTradeItem = null!;

    public void OnSelect()
    {
        if (Focus.IsByNavigation) toggle.IsOn = true;
    }

    public override void UpdateView()
    {
        base.UpdateView();
        if (TradeMood.Of(this) is { } mood) TradeMood.Show(mood, positiveTradeItem, negativeTradeItem);
    }

    public override void UpdateNewBuildingNotifications() { }
}

static class TradeMood
{
    /// <summary>Null without a trader.</summary>
    public static TradeMentionStatus? Of(BaseSlotUI cell) =>
        Player.Instance.OrNull()?.Interactions.lastTraderInteraction.OrNull()?.GetMoodForItem(cell.slotModel.GetItemType());

    public static void Show(TradeMentionStatus mood, SceneObject positive, SceneObject negative)
    {
        if (positive.IsAlive()) positive.Active = mood == TradeMentionStatus.Positive;
        if (negative.IsAlive()) negative.Active = mood == TradeMentionStatus.Negative;
    }
}
