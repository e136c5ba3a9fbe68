namespace Quorin.Pickable;

/// <summary>An arrow that can be pulled out again.</summary>
public sealed class BowArrowPickable : ItemPickable
{
    [Wired] public BowArrow BowArrow = null!;

    public override bool CanPickup() => BowArrow.canPickup;

    protected override void OnEnabled()
    {
        base.OnEnabled();
        SlotModel.Put(BowArrow.itemType, 1, 0, DatabaseItem.Instance.GetMaxStack(BowArrow.itemType), "");
    }

    /// <summary>With no room for it, it stays where it is.</summary>
    protected override void OnTaken()
    {
        if (SlotModel.IsQuantityItemZero()) BowArrow.DestroyArrow();
    }
}
