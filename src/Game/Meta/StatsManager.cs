namespace Quorin;

/// <summary>Counts deeds.</summary>
public partial class StatsManager : SimpleSingleton<StatsManager>;
