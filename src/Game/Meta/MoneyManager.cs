namespace Quorin;

/// <summary>The purse.</summary>
public partial class MoneyManager : SavableSingleton<MoneyManager>;
