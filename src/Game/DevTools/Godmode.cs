namespace Quorin;

/// <summary>The developers' cheats.</summary>
public partial class Godmode : Singleton<Godmode>;
