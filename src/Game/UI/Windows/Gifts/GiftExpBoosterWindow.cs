namespace Quorin.UI.Windows;

/// <summary>Welcomes the player back with a booster that multiplies the experience he gains.</summary>
public class GiftExpBoosterWindow : PopupWindow
{
    Label description = null!, mark = null!;

    public int Multiplier { get; private set; }

    public void OpenWindow(int expMultiplayer, Action? ok, Action? cancel)
    {
        Multiplier = expMultiplayer;
        mark.Text = expMultiplayer < 3 ? "×2" : "×5";
        description.SetKey("GiftExpBoosterWindow/Description", expMultiplayer);
        OpenWindow(ok, cancel);
    }

    protected override void BuildBody(Element body)
    {
        var picture = body.Area("Picture").High(150);
        picture.Picture(Icons.Star).Sized(150, 150).Pin(Spot.Centre).Tint = Theme.Accent;
        mark = picture.Text("", 50).Pin(Spot.Centre, 0, -6);
        (mark.Weight, mark.Wraps, mark.Colour) = (FontWeight.Bold, false, Theme.TextOnAccent);
        description = body.Text("");
    }
}
