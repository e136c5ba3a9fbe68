namespace Quorin;

/// <summary>Shows what an item is.</summary>
public partial class ItemInfoPanelManager : SimpleSingleton<ItemInfoPanelManager>;
