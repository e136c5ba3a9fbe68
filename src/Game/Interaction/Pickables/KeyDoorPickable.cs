namespace Quorin.Pickable;

/// <summary>A key, somewhere on an island.</summary>
public sealed class KeyDoorPickable : BasePickable
{
    public ItemType keyType = ItemType.KeyDoor1;

    public override void OnPickUp() => Reach(() => PickupSlotModel(updateOrDestroy: true, validateOnMaster: true));

    public override void OnUpdateSlotModel()
    {
        if (SlotModel.IsQuantityItemZero()) Destroy(Object);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        SlotModel.Init(1);
        SlotModel.AddToModel(0, keyType, 1);
        UpdateSlotModel();
    }
}
