namespace Quorin.UI.Windows;

public partial class InventoryWindow
{
    const float PanelWidth = 380, Between = 20;

    internal static void PlacePanels(Element place) =>
        place.Sized(PanelWidth, 700).Pin(Spot.Centre, (BagBoard.Width + PanelWidth) / 2 + Between, BagBoard.Top - 350);

    protected override void Build(Element screen)
    {
        BagBoard.DropZone(screen);
        var board = BagBoard.Board(screen, "Windows/Bag", BagBoard.Width, Button_Close);
        BagBoard.Place(board, 0);
        (InventorySlotCreator, ToggleGroup) = BagBoard.Grid(board);
        BagBoard.Footer(board, Button_DropItem, Button_DeleteItem, "Bag/ToHotbar", "Bag/UseHeld", (ActionIds.NextPage, "Controls/Next slot")).Add(new InventoryWindowGamepadSupport { Window = this });
    }
}
