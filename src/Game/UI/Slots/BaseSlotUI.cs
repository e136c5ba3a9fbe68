namespace Quorin;

/// <summary>Shows one cell.</summary>
public partial class BaseSlotUI : Component
{
    public SlotModel slotModel = new();

    /// <summary>Eating and building hold on to the cell.</summary>
    public bool lockedDrag;

    public bool IsEmpty() => slotModel.IsEmpty();
    public virtual void UpdateView() { }
}
