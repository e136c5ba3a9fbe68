namespace Quorin;

/// <summary>What the save system keeps of a player.</summary>
public sealed record PlayerSaveData(string playerKey, Vector3 playerPos, SlotModel[] mainInventory, SlotModel[] additionalInventory, CharacterStats stats);
