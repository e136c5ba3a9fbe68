using System.Collections;

namespace Quorin.UI.Windows;

/// <summary>A chest beside the bag. Every change goes into the chest's record at once.</summary>
public partial class ChestInventoryWindow : WindowPopup
{
    const int LongestName = 32;

    public ToggleGroup ToggleGroup = null!;
    public ChestCellsCreator ChestCells = null!;
    public InventorySlotCreator InventorySlotCreator = null!;
    public Label chestNameText = null!;
    public List<BaseSlotUI> inventorySlots = [], chestSlots = [];

    public virtual GameState OwnState => GameState.ChestInventory;
    public virtual bool CanRename => true;

    static Chest? OpenedChest => BaseSlotUI.OpenedChest;

    public void ReCreateInventorySlots()
    {
        if (isOpen) InventorySlotCreator.CreateSlots(out inventorySlots, static _ => ItemSounds.Select(), DoubleClick_InventorySlot);
    }

    public void CreateChestSlots()
    {
        if (OpenedChest is not { } chest) return;

        if (CanRename) chestNameText.Text = chest.ShownName;
        ChestCells.CreateSlots(chest, out chestSlots, DoubleClick_ChestSlot);
    }

    public void SelectFirstCell()
    {
        if (inventorySlots.Count == 0) return;

        inventorySlots[0].toggle.IsOn = true;
        SelectFirst(inventorySlots[0].toggle);
    }

    public BaseSlotUI? GetSelectedSlot() => ToggleGroup.LastToggleInGroup()?.Get<BaseSlotUI>();

    public void DoubleClick_InventorySlot(BaseSlotUI? slot) => MoveStack(slot, chestSlots);
    public virtual void DoubleClick_ChestSlot(BaseSlotUI? slot) => MoveStack(slot, inventorySlots);
    public void DoubleClickAction_HotBar(HotbarSlotUI slot) => MoveStack(slot, chestSlots, isSilent: true);

    /// <summary>Moves the selected stack to the other side.</summary>
    public void ChangeSlots()
    {
        if (inventorySlots.Find(static cell => cell.toggle.IsOn) is { } cell) DoubleClick_InventorySlot(cell);
        else DoubleClick_ChestSlot(GetSelectedSlot());
    }

    public void PutHotbar()
    {
        if (GetSelectedSlot() is not { } cell || Ui.BottomPanelWindow.SelectedHotbarCell is not { } hotbarCell) return;

        ItemSounds.Move();
        cell.SwapSlot(hotbarCell);
        cell.SaveIfInChest();
    }

    public void Button_DropItem() => GetSelectedSlot()?.DropItem();

    public void Button_DeleteItem()
    {
        if (GetSelectedSlot() is { } cell) WindowQuestion.AskToDelete(cell);
    }

    public void Button_RenameChestName()
    {
        if (OpenedChest is not { } chest) return;

        InterfaceSound.Click();
        GameManager.Instance.ChangeState(GameState.RenameChest);
        Ui.TextInputWindow
            .SetTitle(Texts.Get("ChestRenameWindow/Title"))
            .SetButtonText(Texts.Get("ChestRenameWindow/Button/Ok"))
            .SetCharacterLimit(LongestName)
            .OpenWindow(chest.ShownName, name => Rename(chest, name), LeaveRenaming);
    }

    public void Button_Close()
    {
        ItemSounds.Close();
        CloseWindow();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        PlayerInventory.InventorySlotUnlocked += ReCreateInventorySlots;
    }

    protected override void OnDestroyed() => PlayerInventory.InventorySlotUnlocked -= ReCreateInventorySlots;

    protected override void OnOpen()
    {
        base.OnOpen();
        Greet();
        (inventorySlots, chestSlots) = ([], []);
        Ui.BottomPanelWindow.SetDoubleClickAction(DoubleClickAction_HotBar);
        ReCreateInventorySlots();
        CreateChestSlots();
        SelectFirstCell();
        Ui.BlackScreenWindow.OpenWindow();
    }

    protected override void OnClose()
    {
        base.OnClose();
        Player.Instance?.Interactions.OnCloseChest();
        Ui.BottomPanelWindow.ClearDoubleClickActions();
        foreach (var cell in inventorySlots.Concat(chestSlots)) cell.toggle.SetSilently(false);
        Ui.BlackScreenWindow.CloseWindow();
        GameManager.Instance.GameState = GameState.InGame;
    }

    protected virtual void Greet() => ItemSounds.Open();

    static void MoveStack(BaseSlotUI? from, List<BaseSlotUI> to, bool isSilent = false)
    {
        if (from is null || from.IsEmpty()) return;

        if (!isSilent) ItemSounds.Move();
        from.TryPlaceInto(to);
        OpenedChest?.SaveData();
    }

    void Rename(Chest chest, string name)
    {
        chest.humanName = name;
        chest.SaveData();
        chestNameText.Text = name;
        LeaveRenaming();
    }

    void LeaveRenaming()
    {
        InterfaceSound.Click();
        Run(ReselectCell());
        GameManager.Instance.GameState = GameState.ChestInventory;
    }

    IEnumerator ReselectCell()
    {
        yield return Wait.EndOfFrame;
        SelectFirst(inventorySlots.Find(static cell => cell.toggle.IsOn)?.toggle);
    }
}
