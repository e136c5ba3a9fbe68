namespace Quorin;

/// <summary>The gift of the day.</summary>
public partial class DailyBonusManager : SavableSingleton<DailyBonusManager>;
