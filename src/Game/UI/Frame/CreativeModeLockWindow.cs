namespace Quorin.UI.Windows;

public class CreativeModeLockWindow : PopupWindow
{
    public void Button_Ok() => Button_Yes();
}
