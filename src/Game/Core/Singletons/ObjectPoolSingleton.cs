namespace Quorin;

/// <summary>Keeps the pool of objects across scenes.</summary>
public partial class ObjectPoolSingleton : Singleton<ObjectPoolSingleton>;
