namespace Quorin;

/// <summary>Makes the panels of all kinds, each when it is first asked for.</summary>
static class InfoPanels
{
    public static ItemInfoPanelManager Build(SceneObject windows)
    {
        var canvas = Ui.Canvas("InfoPanels", WindowOrder.Items + 1, windows);
        return canvas.Object.Add(new ItemInfoPanelManager
        {
            inventory = Controller(canvas, "Bag", InventoryWindow.PlacePanels, OfItem),
            crafting = Controller(canvas, "Crafting", RecipeWindow.PlacePanels, OfCraft),
            building = Controller(canvas, "Building", RecipeWindow.PlacePanels, OfBuilding),
        });
    }

    static InfoPanelController Controller(Element canvas, string name, Action<Element> place, Func<ItemType, BaseInfoWindow?> make)
    {
        var area = canvas.Area(name);
        place(area);
        return area.Object.Add(new InfoPanelController { MakePanel = item => make(item) is { } panel ? area.Panel(panel, $"{item}") : null });
    }

    static ItemInfoWindow OfItem(ItemType item) => new()
    {
        itemType = item,
        SlotInfoUi = item == ItemType.Flyer ? new FlyerSlotInfoUI(item)
            : DatabaseItem.routeListPage.InArray(item) ? new IslandRoutePageSlotInfoUI(item)
            : new InventorySlotInfoUI(item),
    };

    static CraftInfoWindow? OfCraft(ItemType item) =>
        DatabaseItem.Instance.craftReceipts.Find(recipe => recipe.GetOutputItemType() == item) is { } recipe
            ? new() { itemType = item, SlotInfoUi = new CraftSlotInfoUI { CraftReceipt = recipe } }
            : null;

    static BuildingInfoWindow? OfBuilding(ItemType item) =>
        DatabaseItem.Instance.buildingReceipts.Find(recipe => recipe.GetOutputItemType() == item) is { } recipe
            ? new() { itemType = item, SlotInfoUi = new BuildSlotInfoUI { buildingReceipt = recipe } }
            : null;
}
