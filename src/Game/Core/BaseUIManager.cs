namespace Quorin;

/// <summary>Where every window and HUD control can be reached.</summary>
public partial class BaseUIManager : SimpleSingleton<BaseUIManager>;
