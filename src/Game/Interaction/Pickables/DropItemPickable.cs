namespace Quorin.Pickable;

/// <summary>What a player has put down. It does not outlive the game that is being played.</summary>
public sealed partial class DropItemPickable : FloatingItem
{
    public MeshRenderer itemLook = null!;
    public BoxCollider grip = null!;

    public void OnDropped(SlotModel_t dropSlot)
    {
        SlotModel.Init([dropSlot]);
        UpdateItemLogo();
        UpdateSlotModel();
    }

    public void UpdateItemLogo()
    {
        DroppedItem.Show(itemLook, SlotModel.GetItemType());
        DroppedItem.FitGrip(grip, itemLook);
    }

    public override void OnUpdateSlotModel() => UpdateItemLogo();

    public override void OnPickUp() => Reach(() =>
    {
        waterFloating.TakeOffHook(damagedHook: false);
        return PickupSlotModel(updateOrDestroy: true, validateOnMaster: true);
    });

    protected override bool IsSea(string tag) => tag is "Water" or "Water/SwminingZone";

    protected override void OnEnabled()
    {
        base.OnEnabled();
        Get<SmoothPositionView>()?.DisableSync = true;
        SaveLoadManager.GameStartedLoaded += OnGameStartedLoaded;
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        SaveLoadManager.GameStartedLoaded -= OnGameStartedLoaded;
    }

    void OnGameStartedLoaded(int slot) => CallDestroy();
}
