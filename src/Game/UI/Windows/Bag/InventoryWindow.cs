namespace Quorin.UI.Windows;

/// <summary>The bag.</summary>
public sealed partial class InventoryWindow : WindowPopup
{
    public delegate void InventoryWindowHandler();

    public static event InventoryWindowHandler? InventoryWindowOpened, InventoryWindowClosed;

    public ToggleGroup ToggleGroup = null!;
    public InventorySlotCreator InventorySlotCreator = null!;
    public List<BaseSlotUI> inventorySlots = [];

    static InfoPanelController Panels => ItemInfoPanelManager.Instance.inventory;

    public void CreateSlots()
    {
        if (!isOpen) return;

        InventorySlotCreator.CreateSlots(out inventorySlots, SingleClickAction, DoubleClick_InventorySlot);
        SelectCell(0);
    }

    public void SelectCell(int indexCell)
    {
        if (indexCell >= inventorySlots.Count) return;

        var cell = inventorySlots[indexCell];
        cell.toggle.IsOn = true;
        Panels.ItemToggle(cell, true);
        SelectFirst(cell.toggle);
    }

    public BaseSlotUI? GetSelectedSlot() => inventorySlots.Find(static cell => cell.toggle.IsOn);

    public void SingleClickAction(BaseSlotUI slot)
    {
        ItemSounds.Select();
        Panels.ItemToggle(slot, slot.toggle.IsOn);
    }

    public void DoubleClick_InventorySlot(BaseSlotUI slot)
    {
        if (!slot.IsEmpty())
        {
            ItemSounds.Move();
            slot.TryPlaceInto([.. Ui.BottomPanelWindow.HotBarCells]);
        }
        Panels.ItemToggle(slot, slot.toggle.IsOn);
    }

    public void DoubleClickAction_HotBar(HotbarSlotUI hotbarSlotUI)
    {
        if (!hotbarSlotUI.IsEmpty()) hotbarSlotUI.TryPlaceInto(inventorySlots);
    }

    public void SwapSlotHotbar()
    {
        if (GetSelectedSlot() is not { } cell || Ui.BottomPanelWindow.SelectedHotbarCell is not { } hotbarCell) return;

        ItemSounds.Move();
        cell.SwapSlot(hotbarCell);
    }

    public void Button_DropItem() => GetSelectedSlot()?.DropItem();

    public void Button_DeleteItem()
    {
        if (GetSelectedSlot() is { } cell) WindowQuestion.AskToDelete(cell);
    }

    public void Button_Close()
    {
        ItemSounds.Close();
        CloseWindow();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        PlayerInventory.InventorySlotUnlocked += CreateSlots;
        PlayerInventory.Changed += ShowChange;
    }

    protected override void OnDestroyed()
    {
        PlayerInventory.InventorySlotUnlocked -= CreateSlots;
        PlayerInventory.Changed -= ShowChange;
    }

    void ShowChange()
    {
        if (!isOpen) return;

        foreach (var cell in inventorySlots) cell.UpdateView();
    }

    protected override void OnOpen()
    {
        base.OnOpen();
        ItemSounds.Open();
        CreateSlots();
        Ui.BottomPanelWindow.SetDoubleClickAction(DoubleClickAction_HotBar);
        Ui.BlackScreenWindow.OpenWindow();
        InventoryWindowOpened?.Invoke();
    }

    protected override void OnClose()
    {
        base.OnClose();
        ItemSounds.Close();
        foreach (var cell in inventorySlots) cell.toggle.SetSilently(false);
        Ui.BlackScreenWindow.CloseWindow();
        Panels.CloseAll();
        Ui.BottomPanelWindow.ClearDoubleClickActions();
        InventoryWindowClosed?.Invoke();
        GameManager.Instance.GameState = GameState.InGame;
    }

    /// <summary>The panel follows whatever happens to the selected cell: its item may be dragged away, eaten or dropped.</summary>
    protected override void OnLateFrame()
    {
        if (!isOpen) return;

        var cell = GetSelectedSlot();
        if (Panels.lastSelectedPanel == (cell?.slotModel.GetItemType() ?? ItemType.None)) return;

        Panels.CloseAll();
        Panels.lastSelectedPanel = ItemType.None;
        if (cell is not null) Panels.ItemToggle(cell, true);
    }
}
