namespace Quorin.Engine;

public enum TextAlign { Left, Centre, Right }
