namespace Quorin.Engine;

public sealed class Button : Selectable, IPointerClick, ISubmit
{
    public Action? Clicked { get; set; }

    /// <summary>For keys and gamepad, where they do more than a click.</summary>
    public Action? Submitted { get; set; }

    public void OnPointerClick(PointerEvent pointer)
    {
        if (pointer.Button == PointerButton.Left) Press(Clicked);
    }

    public void OnSubmit() => Press(Submitted ?? Clicked);

    void Press(Action? action)
    {
        if (!IsUsable) return;

        Used();
        action?.Invoke();
    }
}
