namespace Quorin.Saves;

// What a match needs on a raft. Nothing of it is turned.

public sealed class BSIPvPItemSpawner : BaseSavingItem { public Vector3 Position; public ItemType ItemType; public int Quantity; public float Cooldown; }
public sealed class BSIPvPSpawnPoint : BaseSavingItem { public Vector3 Position; public int TeamId; }
public sealed class BSIPvPFlagBase : BaseSavingItem { public Vector3 Position; public int TeamId; public float Cooldown; }
