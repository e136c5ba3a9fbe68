namespace Quorin.Engine;

public static class FlatMaterials
{
    /// <summary>Painted over what is behind, lit by day and dark by night.</summary>
    public static readonly Material Clear = new("Flat", "flat") { Blend = Blend.Clear };

    /// <summary>Keeps its colours at any hour, so that it can be read.</summary>
    public static readonly Material Sign = MakeSign();

    /// <summary>Shines by itself.</summary>
    public static readonly Material Light = new("Flat light", "flat") { Blend = Blend.Light };

    static Material MakeSign()
    {
        var sign = new Material("Sign", "flat") { Blend = Blend.Clear };
        sign.Set("ownLight", 1);
        return sign;
    }
}
