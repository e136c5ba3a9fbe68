namespace Quorin;

/// <summary>A swatch with a fixed colour, or the player's own.</summary>
public enum ColorSelectionType { None, Define, Custom }
