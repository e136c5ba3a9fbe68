namespace Quorin.Engine;

public enum MoveDirection { Up, Down, Left, Right }
