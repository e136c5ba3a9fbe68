namespace Quorin.Engine;

public enum VerticalAlign { Top, Middle, Bottom }
