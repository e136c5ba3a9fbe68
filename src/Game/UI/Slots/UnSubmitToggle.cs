namespace Quorin;

/// <summary>A toggle that ignores the confirm button. On a gamepad that button does something else, such as picking up the item.</summary>
public class UnSubmitToggle : Toggle
{
    public override void OnSubmit() { }
}
