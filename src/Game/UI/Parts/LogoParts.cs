namespace Quorin.UI;

/// <summary>The name of the game over its waves.</summary>
public static class LogoParts
{
    const string Name = "QUORIN";
    const float LetterSize = 104;

    static readonly Sprite waves = new("M0 5C4 5 4 1 8 1S12 5 16 5 20 1 24 1 28 5 32 5 36 1 40 1 44 5 48 5 52 1 56 1 60 5 64 5V8C60 8 60 4 56 4S52 8 48 8 44 4 40 4 36 8 32 8 28 4 24 4 20 8 16 8 12 4 8 4 4 8 0 8Z", 64);

    public static Element Logo(this Element parent)
    {
        var logo = parent.Area("Logo").High(212);
        var name = logo.Text(Name, LetterSize, "Name").Pin(Spot.TopLeft, -4, 4);
        (name.Weight, name.HasShadow, name.Wraps, name.LineHeight) = (FontWeight.Bold, true, false, 1);
        logo.Area("Hat").Sized(112, 112).Pin(Spot.TopLeft, -40, 74).Object.Add<HolidayHat>();
        var wave = logo.Picture(waves, "Waves").Sized(404, 404).Pin(Spot.TopLeft, 2, -98);
        wave.Tint = Theme.Accent;
        var tagline = logo.Label("MainMenu/Tagline", Theme.TextSize).Pin(Spot.TopLeft, 2, -160);
        (tagline.Colour, tagline.HasShadow, tagline.Wraps) = (Theme.Cloth, true, false);
        return logo;
    }
}
