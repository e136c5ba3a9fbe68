namespace Quorin;

/// <summary>How something is made by hand.</summary>
public sealed class CraftReceipt : Receipt
{
    public required BaseItem output;
    public bool canCraftForRewardVideo;

    /// <summary>How many a craft for a video gives.</summary>
    public int countReward;

    public override BaseItem GetOutputItem() => output;
}
