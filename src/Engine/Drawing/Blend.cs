namespace Quorin.Engine;

public enum Blend
{
    /// <summary>Hides what is behind it and casts a shadow.</summary>
    Solid,
    /// <summary>Lets through what its opacity leaves.</summary>
    Clear,
    /// <summary>Adds its light: flames, flashes.</summary>
    Light,
}
