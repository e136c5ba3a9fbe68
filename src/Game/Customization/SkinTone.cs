namespace Quorin;

/// <summary>The two colours that stored looks may hold for "as it comes", and what they mean.</summary>
static class SkinTone
{
    public static readonly Colour White = Colour.White, Black = new(1, 0.44f, 0.24f, 0);

    static readonly Colour dark = Colour.Hex("#6B4129");

    /// <summary>None for the usual one.</summary>
    public static Colour? Of(Colour stored) => stored == White ? null : stored == Black ? dark : stored;
}
