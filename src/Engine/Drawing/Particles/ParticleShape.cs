namespace Quorin.Engine;

public enum ParticleShape
{
    /// <summary>Upwards, spreading.</summary>
    Cone,
    /// <summary>Out of a ball in all directions.</summary>
    Ball,
    /// <summary>Anywhere in a box, upwards; a negative speed falls.</summary>
    Box,
    /// <summary>Outwards from a flat ring.</summary>
    Ring,
}
