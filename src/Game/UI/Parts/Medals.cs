namespace Quorin.UI;

/// <summary>Golden discs that carry a level or a picture.</summary>
public static class Medals
{
    static readonly BoxStyle medal = new(Colour.Hex("F3C64A"), 100) { FillTo = Colour.Hex("C98A22"), Border = Colour.Hex("3A2416"), BorderWidth = 2, Bevel = 0.4f };

    public static Image Medal(this Element parent, string text, float size = 46)
    {
        var disc = parent.Box(medal, "Medal").Sized(size, size);
        disc.CatchesPointer = false;
        var number = disc.Text(text, size * 0.48f).Spread();
        (number.Align, number.Weight, number.Colour, number.Wraps) = (TextAlign.Centre, FontWeight.Bold, Theme.TextOnAccent, false);
        return disc;
    }
}
