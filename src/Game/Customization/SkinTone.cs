namespace Quorin;

/// <summary>The two colours that stored looks may hold for "as it comes", and what they mean.</summary>
static class SkinTone
{
    public static readonly Colour White = Colour.White, Black = new(1, 0.44f, 0.24f, 0);

    static readonly Colour dark = Colour.Hex("#6B4129");

    /// <summary>Pure white says that nobody has chosen, so whoever chooses it gets the next to it.</summary>
    public static Colour Chosen(Colour colour) => colour == White ? new(0.99f, 0.99f, 0.99f) : colour;

    /// <summary>None for the usual one.</summary>
    public static Colour? Of(Colour stored) => stored == White ? null : stored == Black ? dark : stored;
}
