namespace Quorin.Engine;

public enum ClearWith { Sky, Colour, Nothing }
