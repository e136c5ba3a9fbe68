namespace Quorin;

/// <summary>A key does one thing, and at the next press the other.</summary>
public sealed class KeyEventToggle : Component
{
    public bool isActive;
    public Key key;
    public Action? DoOn, DoOff;

    protected override void OnLateFrame()
    {
        if (!Input.Down(key)) return;

        isActive = !isActive;
        (isActive ? DoOn : DoOff)?.Invoke();
    }
}
