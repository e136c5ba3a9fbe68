namespace Quorin;

/// <summary>The hotbar cell in the player's hands.</summary>
public partial class ActiveItem : Component
{
    public SlotModel? slotModel;
    public BaseSlotUI? slotView;

    public void SetButtons() { }
    public void Reset() { }
}
