namespace Quorin;

/// <summary>Describes one kind of item.</summary>
public abstract class BaseInfoWindow : WindowPopup
{
    public ItemType itemType;
    public BaseSlotInfoUI SlotInfoUi = null!;
}
