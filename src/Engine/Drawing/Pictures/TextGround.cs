namespace Quorin.Engine;

/// <summary>What makes a text in the world readable before anything.</summary>
public enum TextGround
{
    /// <summary>It stands on something: a board, a display.</summary>
    None,

    /// <summary>A dark rim around each letter.</summary>
    Rim,

    /// <summary>Dark letters on a piece of sailcloth.</summary>
    Cloth,
}
