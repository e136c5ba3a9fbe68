namespace Quorin;

/// <summary>How something is made by hand.</summary>
public sealed class CraftReceipt : Receipt
{
    public required BaseItem output;
    public bool canCraftForRewardVideo;

    /// <summary>How many times the recipe is made when the player has watched an ad.</summary>
    public int countReward;

    public override BaseItem GetOutputItem() => output;
}
