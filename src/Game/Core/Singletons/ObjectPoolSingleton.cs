namespace Quorin;

/// <summary>Keeps the pool of objects across scenes.</summary>
public class ObjectPoolSingleton : Singleton<ObjectPoolSingleton>;
