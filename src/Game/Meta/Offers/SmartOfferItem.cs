namespace Quorin;

public sealed class SmartOfferItem
{
    public ItemType propID;
    public int propCond;
}
