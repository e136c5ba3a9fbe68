namespace Quorin.UI.Windows;

public sealed class CraftingWindow : RecipeWindow
{
    public List<CraftSlotUI> craftSlots = [];

    ArtifactSlotUI? prevSelectedSlot;
    GamepadButtonUI? craftButton;

    protected override IReadOnlyList<ArtifactSlotUI> Cards => craftSlots;
    protected override InfoPanelController? Panels => ItemInfoPanelManager.Instance?.crafting;
    protected override GameState OwnState => GameState.CraftMenu;

    protected override void UpdateBadges() => CraftNotificationController.Instance?.UpdateView();

    public void PrevPage() => TurnTo(ArtifactWindowPageType.Main);
    public void NextPage() => TurnTo(ArtifactWindowPageType.Receipt);
    public void UpdateCraftingReceipt() => UpdateReceipts();

    public void Craft() => GetCurrentSlot()?.Button_Craft();
    public void MultiCraft() => GetCurrentSlot()?.Button_CraftAll();

    public CraftSlotInfoUI? GetCurrentSlot() => GetInfoWindow(SelectedCard)?.SlotInfoUi as CraftSlotInfoUI;

    protected override void Build(Element screen)
    {
        craftSlots = [.. CraftTable.All.Select(static recipe => new CraftSlotUI { receipt = recipe })];
        BuildBoard(screen, "Windows/Crafting", craftSlots, "Recipes/CraftOrAll", [("PlayerInput/Keys/Escape", "Bag/Close")]);
    }

    protected override void OnOpen()
    {
        base.OnOpen();
        if (craftSlots.Count == 0) return;

        var wanted = TutorialManager.Instance is { IsTutor: true } tutorial ? tutorial.FirstToCraft : ItemType.None;
        var card = craftSlots.Find(card => card.OutputType == wanted) ?? craftSlots[0];
        SelectPage(card.pageType);
        DisableAllToggles();
        Choose(card);
    }

    protected override void OnClose()
    {
        base.OnClose();
        TopMessagingInfoController.Instance?.ClearAllMessages();
    }

    protected override void OnFrame()
    {
        if (!CanControlGamepad()) return;
        if (!ControllerGlyphs.IsGamepadInput || GameManager.Instance.GameState != GameState.CraftMenu || TutorialManager.Instance is { HasOpenedTutorialWindow: true })
        {
            craftButton?.SetFocus(false);
            return;
        }

        if (SelectedCard != prevSelectedSlot) BindCraftButton(SelectedCard);
        craftButton?.SetFocus(true);
        craftButton?.OnUpdate();
        if (Input.Player.Down(ActionIds.PreviousPage)) PrevPage();
        if (Input.Player.Down(ActionIds.NextPage)) NextPage();
        if (Input.Player.Down(ActionIds.Back)) CloseWindow();
    }

    void BindCraftButton(ArtifactSlotUI? card)
    {
        prevSelectedSlot = card;
        craftButton?.SetFocus(false);
        craftButton = GetInfoWindow(card)?.craftButton?.Init(ActionIds.Submit, Input.Player, GameplayConst.Shared)
            .SetPressedAction(Craft).SetLongPressedAction(MultiCraft);
    }

    CraftInfoWindow? GetInfoWindow(ArtifactSlotUI? card) => card is null ? null : Panels?.GetInfoWindow<CraftInfoWindow>(card.OutputType);
}
