namespace Quorin.Engine;

public enum PointerButton { Left, Right, Middle }
