namespace Quorin;

/// <summary>What keeps a piece from being built where its ghost stands.</summary>
public enum Obstacle { None, NoMaterials, Person, Thing, Piece, NoFloor, NoSupport, LowCeiling }
