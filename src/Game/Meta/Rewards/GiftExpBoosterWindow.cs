namespace Quorin;

/// <summary>Gives a multiplier of the experience gained.</summary>
public class GiftExpBoosterWindow : PopupWindow
{
    public int Multiplier { get; private set; }

    public void OpenWindow(int expMultiplayer, Action? ok, Action? cancel)
    {
        Multiplier = expMultiplayer;
        OpenWindow(ok, cancel);
    }
}
