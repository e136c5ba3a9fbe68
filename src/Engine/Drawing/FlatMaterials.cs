namespace Quorin.Engine;

public static class FlatMaterials
{
    /// <summary>Painted over what is behind, lit by day and dark by night.</summary>
    public static readonly Material Clear = new("Flat", "flat") { Blend = Blend.Clear };

    /// <summary>Shines by itself.</summary>
    public static readonly Material Light = new("Flat light", "flat") { Blend = Blend.Light };
}
