namespace Quorin.UI.Windows;

/// <summary>Greets whoever comes to the arena for the first time.</summary>
public sealed class PvPPromoPopup : PopupWindow
{
    public void Button_ToBatle() => CloseWindow();

    protected override void OnOpen()
    {
        base.OnOpen();
        SelectFirst(_defaultSelectable);
        PvpAccessChecker.OnViewed();
        RaroZuzizorar.Instance?.ReportPvPFirstEnter();
    }
}
