namespace Quorin.UI.Windows;

/// <summary>A question with two answers.</summary>
public partial class PopupWindow : WindowPopup
{
    public Selectable? _defaultSelectable;

    protected Action? okAction, cancelAction;

    public void OpenWindow(Action? ok, Action? cancel)
    {
        (okAction, cancelAction) = (ok, cancel);
        SelectFirst(_defaultSelectable);
        OpenWindow();
    }

    public virtual void Button_Yes()
    {
        okAction?.Invoke();
        CloseWindow();
    }

    public void Button_No()
    {
        cancelAction?.Invoke();
        CloseWindow();
    }

    protected override void OnFrame()
    {
        if (CanControlGamepad() && IsInFront && Input.Player.Down(ActionIds.Submit)) Button_Yes();
        if (!WantsBack()) return;

        // A notice has one answer, and whoever opened it may wait for it.
        if (isNotice) Button_Yes();
        else Button_No();
    }

    protected override void OnClose()
    {
        base.OnClose();
        okAction = cancelAction = null;
    }
}
