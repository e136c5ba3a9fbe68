namespace Quorin;

static class BodyColours
{
    public static readonly Colour Skin = Colour.Hex("#C08A63");
}
