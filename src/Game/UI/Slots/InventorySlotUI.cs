namespace Quorin;

public class InventorySlotUI : BaseSlotUI, ISelect
{
    public void OnSelect()
    {
        if (Focus.IsByNavigation) toggle.OnNavigated();
    }
}
