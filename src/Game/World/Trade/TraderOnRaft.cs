namespace Quorin;

/// <summary>The trader on his raft, with his likes and dislikes of the day.</summary>
public class TraderOnRaft : Component
{
    public TradeMentionData mentions = new();

    public TradeMentionStatus GetMoodForItem(ItemType item) =>
        mentions.positiveTradeItems.Contains(item) ? TradeMentionStatus.Positive
        : mentions.negativeTradeItems.Contains(item) ? TradeMentionStatus.Negative
        : TradeMentionStatus.None;
}
