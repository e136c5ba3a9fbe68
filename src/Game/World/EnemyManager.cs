namespace Quorin;

/// <summary>Knows the creatures that hunt.</summary>
public partial class EnemyManager : SimpleSingleton<EnemyManager>;
