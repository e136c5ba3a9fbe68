namespace Quorin.Engine;

[Flags]
public enum Axes
{
    None = 0,
    MoveX = 1,
    MoveY = 2,
    MoveZ = 4,
    TurnX = 8,
    TurnY = 16,
    TurnZ = 32,
    Moves = MoveX | MoveY | MoveZ,
    Turns = TurnX | TurnY | TurnZ,
    All = Moves | Turns,
}
