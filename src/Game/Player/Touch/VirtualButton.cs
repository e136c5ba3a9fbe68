namespace Quorin.InputSystem;

/// <summary>Names the virtual button that a control on the screen works.</summary>
public sealed class VirtualButton : Component
{
    public string ButtonName = "";

    public void Press() => VirtualControls.Press(ButtonName);
    public void Release() => VirtualControls.Release(ButtonName);
    public void Reset() => VirtualControls.Reset(ButtonName);
}
