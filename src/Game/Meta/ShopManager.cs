namespace Quorin;

/// <summary>Boosters and purchases.</summary>
public partial class ShopManager : SimpleSingleton<ShopManager>;
