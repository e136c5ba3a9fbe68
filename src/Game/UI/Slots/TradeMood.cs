namespace Quorin;

/// <summary>The trader's opinion on a cell: a heart on what he wants.</summary>
static class TradeMood
{
    /// <summary>Null without a trader.</summary>
    public static TradeMentionStatus? Of(BaseSlotUI cell) =>
        Player.Instance?.Interactions.lastTraderInteraction.OrNull()?.GetMoodForItem(cell.slotModel.GetItemType());

    public static (SceneObject Positive, SceneObject Negative) AddMarks(Element cell)
    {
        return (Mark(Icons.Heart, Theme.Good), Mark(Icons.Minus, Theme.Bad));

        SceneObject Mark(Sprite sign, Colour colour)
        {
            var mark = cell.Badge(sign, Spot.TopLeft, colour).Sized(30, 30);
            (mark.CatchesPointer, mark.Object.Active) = (false, false);
            return mark.Object;
        }
    }

    public static void Show(TradeMentionStatus mood, SceneObject positive, SceneObject negative)
    {
        if (positive.IsAlive()) positive.Active = mood == TradeMentionStatus.Positive;
        if (negative.IsAlive()) negative.Active = mood == TradeMentionStatus.Negative;
    }
}
