namespace Quorin;

/// <summary>How the game's particles behave.</summary>
public static class Effects
{
    public static readonly ParticleStyle Sparks = new()
    {
        Extent = new(0.12f, 0.05f, 0.12f), Spread = 0.35f, Rate = 12, Speed = new(0.5f, 1.3f), Life = new(0.5f, 1.4f),
        Size = new(0.02f, 0.045f), Gravity = -0.3f, Drag = 0.6f, Colour = Palette.HotFlame, EndColour = Palette.Ember.WithAlpha(0), Shines = true,
    };

    public static readonly ParticleStyle Smoke = new()
    {
        Extent = new(0.08f), Spread = 0.25f, Rate = 5, Speed = new(0.5f, 0.8f), Life = new(2, 3.4f), Size = new(0.18f, 0.3f), Growth = 3.5f,
        Drag = 0.25f, Spin = 0.6f, Colour = new(0.55f, 0.52f, 0.5f, 0.16f), EndColour = new(0.75f, 0.75f, 0.78f, 0),
    };
}
