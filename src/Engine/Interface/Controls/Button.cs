namespace Quorin.Engine;

public sealed class Button : Selectable, IPointerClick, ISubmit
{
    public Action? Clicked { get; set; }

    /// <summary>Called instead of <see cref="Clicked"/> when a key or a gamepad presses the button. If null, they call Clicked too.</summary>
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
