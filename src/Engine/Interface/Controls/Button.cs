namespace Quorin.Engine;

public sealed class Button : Selectable, IPointerClick, ISubmit
{
    public Action? Clicked { get; set; }

    public void OnPointerClick(PointerEvent pointer)
    {
        if (pointer.Button == PointerButton.Left) OnSubmit();
    }

    public void OnSubmit()
    {
        if (!IsUsable) return;

        Used();
        Clicked?.Invoke();
    }
}
