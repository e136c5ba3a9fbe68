namespace Quorin.UI;

/// <summary>Entries that lie straight over the world: calm until they are pointed at.</summary>
static class MenuLook
{
    public static readonly ControlLook Entry = new(
        new(Colour.Hex("20140C70"), Theme.Radius),
        new(Colour.Hex("8A5F3EC8"), Theme.Radius) { Border = Colour.Hex("FFE7C060"), BorderWidth = 2 },
        new(Colour.Hex("5A3B27E0"), Theme.Radius) { Border = Colour.Hex("FFE7C040"), BorderWidth = 2 },
        new(Colour.Hex("8A5F3EC8"), Theme.Radius) { Border = Theme.Accent, BorderWidth = 3 });

    /// <summary>A name that can be pressed.</summary>
    public static readonly ControlLook Plate = Entry with { Normal = Theme.Hud };
}
