namespace Quorin;

/// <summary>A toggle for the pointer only: on a gamepad the same button does something else.</summary>
public class UnSubmitToggle : Toggle
{
    public override void OnSubmit() { }
}
