namespace Quorin;

/// <summary>Holds the panels that describe the selected item or recipe, one set for each window.</summary>
public sealed class ItemInfoPanelManager : SimpleSingleton<ItemInfoPanelManager>
{
    public InfoPanelController inventory = null!, crafting = null!, building = null!;
}
