namespace Quorin.UI.Windows;

public partial class BottomPanelWindow
{
    const float Gap = 8;
    const float NameStays = 1.6f;

    Image board = null!;
    Label heldName = null!;
    ItemType namedItem;
    float nameShownFor;

    protected override void Build(Element screen)
    {
        board = screen.Box(Theme.Hud, "Hotbar").Fitting().Pin(Spot.Bottom, 0, 18);
        board.Stacked(true, 0, 10);
        container = board.Area("Cells").Fitting();
        container.Stacked(true, Gap);
        toggleGroup = container.Object.Add(new ToggleGroup());

        var blocker = board.Box(new(Theme.Dimming, Theme.Radius), "Blocker").Spread();
        blocker.Object.Active = false;
        hotBarBlocker = blocker.Object;

        heldName = screen.Text("", 28, "HeldItem").Pin(Spot.Bottom, 0, 140);
        (heldName.HasShadow, heldName.Weight, heldName.Wraps) = (true, FontWeight.SemiBold, false);
    }

    protected override void OnLateFrame()
    {
        // Many tools open the hotbar again after use. While the HUD is hidden, it may only appear together with a window such as the bag.
        board.Object.Active = heldName.Object.Active = Ui.InGameWindow.isOpen || Game.GameState != GameState.InGame;
        var item = SelectedHotbarCell?.slotModel.GetItemType() ?? ItemType.None;
        if (item != namedItem)
        {
            (namedItem, nameShownFor) = (item, 0);
            heldName.Text = item == ItemType.None ? "" : DatabaseItem.Instance.GetLocalizedName(item) ?? "";
        }
        nameShownFor += Time.UnscaledDelta;
        heldName.Colour = Theme.Text.WithAlpha(Math.Clamp((NameStays - nameShownFor) * 3, 0, 1));
    }

    HotbarSlotUI MakeCell(SlotModel model, int index)
    {
        var cell = container.Slot(new HotbarSlotUI());
        cell.toggle.IsSkippedByFocus = true;
        cell.toggle.onSingleClick = () => CellClicked?.Invoke(cell);
        var number = cell.Get<Element>()!.Text($"{(index + 1) % 10}", 18, "Number").Pin(Spot.TopLeft, 8, -3);
        (number.Colour, number.Weight, number.HasShadow) = (Theme.TextMuted, FontWeight.Bold, true);
        cell.Init(toggleGroup, model, index);
        return cell;
    }
}
