namespace Quorin.UI.Windows;

/// <summary>The bag.</summary>
public sealed partial class InventoryWindow : CellsWindow
{
    public delegate void InventoryWindowHandler();

    public static event InventoryWindowHandler? InventoryWindowOpened, InventoryWindowClosed;

    public override GameState OwnState => GameState.InventoryMenu;

    static InfoPanelController Panels => ItemInfoPanelManager.Instance.inventory;

    public override void ReCreateInventorySlots()
    {
        base.ReCreateInventorySlots();
        if (isOpen) SelectCell(0);
    }

    public void SelectCell(int indexCell)
    {
        if (indexCell >= inventorySlots.Count) return;

        var cell = inventorySlots[indexCell];
        cell.toggle.IsOn = true;
        Panels.ItemToggle(cell, true);
        SelectFirst(cell.toggle);
    }

    public override void SingleClickAction(BaseSlotUI slot)
    {
        base.SingleClickAction(slot);
        Panels.ItemToggle(slot, slot.toggle.IsOn);
    }

    public override void DoubleClick_InventorySlot(BaseSlotUI? slot)
    {
        if (slot is null) return;

        MoveStack(slot, [.. Ui.BottomPanelWindow.HotBarCells]);
        Panels.ItemToggle(slot, slot.toggle.IsOn);
    }

    public void DoubleClickAction_HotBar(HotbarSlotUI slot) => MoveStack(slot, inventorySlots, isSilent: true);

    protected override void OnCreated()
    {
        base.OnCreated();
        PlayerInventory.Changed += ShowChange;
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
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
        ReCreateInventorySlots();
        TakeHotbar(DoubleClickAction_HotBar);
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
