namespace Quorin.UI;

/// <summary>Boards that windows are made of.</summary>
public static class Dialogs
{
    const float Margin = 44;

    /// <summary>Darkens and blocks everything behind.</summary>
    public static Image Veil(this Element screen) => screen.Box(new(Theme.Dimming), "Veil").Spread();

    /// <summary>A board in the middle of a darkened screen, as high as its contents; returns the column below the title.</summary>
    public static Element Dialog(this Element screen, string titleKey, float width)
    {
        screen.Veil();
        var board = screen.Box(Theme.Window, "Window").Wide(width).Fitting(width: false).Pin(Spot.Centre);
        board.Stacked(false, Theme.Gap * 1.75f, Margin);
        board.Heading(titleKey);
        return board;
    }
}
