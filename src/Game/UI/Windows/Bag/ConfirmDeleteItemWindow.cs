namespace Quorin.UI.Windows;

/// <summary>Beside a chest its red answer lies where the press fell that brought it up.</summary>
public sealed class ConfirmDeleteItemWindow : PopupWindow
{
    public override void Button_Yes()
    {
        if (!IsDoublePress()) base.Button_Yes();
    }
}
