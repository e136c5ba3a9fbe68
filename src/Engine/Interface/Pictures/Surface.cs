namespace Quorin.Engine;

/// <summary>What a box is made of.</summary>
public enum Surface { Plain, Wood, Cloth }
