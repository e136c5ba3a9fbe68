namespace Quorin;

/// <summary>What locks a chest.</summary>
public enum ChestPuzzleType { None, BarelyBreak, JigsawRing, OneLine }
