namespace Quorin.UI;

/// <summary>The list of large buttons at the left of the screen, with the world still to be seen beside it.</summary>
public static class MenuColumn
{
    const float Width = 470, Margin = 96, ButtonHeight = 68;

    static readonly BoxStyle shade = new(Colour.Hex("170D06D8")) { FillTo = Colour.Hex("170D0600"), IsSideways = true };

    public static Element Menu(this Element screen)
    {
        var side = screen.Box(shade, "Shade").Spread();
        (side.AnchorMax, side.CatchesPointer) = (new(0.62f, 1), false);
        var column = screen.Column(12, name: "Menu").Wide(Width).Pin(Spot.Left, Margin);
        column.FitHeight = true;
        return column;
    }

    public static Button MenuButton(this Element column, string key, Sprite icon, Action clicked, ControlLook? look = null)
    {
        var button = column.Button(key, clicked, look ?? MenuLook.Entry).High(ButtonHeight);
        var ink = look == Theme.PrimaryButton ? Theme.TextOnAccent : Theme.Text;
        button.Element.Picture(icon, "Icon").Sized(30, 30).Pin(Spot.Left, 24).Tint = ink;
        var caption = button.Object.InChildren<Label>(inactive: true)!.Spread(new Edges(74, 2, 16, 2));
        (caption.Align, caption.TextSize) = (TextAlign.Left, 29);
        return button;
    }

    /// <summary>A small square entry that says its name while it is pointed at or chosen.</summary>
    public static Button MenuIcon(this Element row, Sprite icon, Action clicked, string key)
    {
        var button = row.IconButton(icon, clicked, MenuLook.Entry, key).Wide(Theme.RowHeight);
        var name = button.Element.Box(Theme.Hud, "Name").Fitting().Pin(Spot.Bottom, y: -46);
        name.CatchesPointer = false;
        name.Stacked(true, 0, new Edges(14, 4));
        name.Label(key, Theme.SmallSize).Wraps = false;
        button.Object.Add(new NameOnHover { name = name.Object });
        return button;
    }
}
