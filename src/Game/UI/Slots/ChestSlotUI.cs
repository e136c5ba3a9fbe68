namespace Quorin;

public class ChestSlotUI : BaseSlotUI, ISelect
{
    public void OnSelect()
    {
        if (Focus.IsByNavigation) toggle.IsOn = true;
    }
}
