namespace Quorin;

/// <summary>Travel between raft and islands.</summary>
public partial class IslandManager : Singleton<IslandManager>;
