namespace Quorin;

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
