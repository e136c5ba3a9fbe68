namespace Quorin;

// The keys that open and close the windows of play.
public partial class GameManager
{
    int frameOfEscape;

    protected override void OnFrame()
    {
        if (InputController.Instance is not { } controller) return;

        var input = controller.Input;
        if (Input.Down(Key.Escape)) frameOfEscape = Time.Frame;
        // Questions close when the key goes down. When it comes up, it must not close what lies behind them too.
        if (input.escapeUp && WindowPopup.FrameOfLastBack == frameOfEscape) return;

        var back = input.cancelActionUp || input.escapeUp;
        switch (gameState)
        {
            case GameState.MainMenu when back:
                CloseIfOpen(Ui.SettingsWindow);
                break;
            case GameState.InGame when Player.Instance.IsAlive():
                ReadPlayKeys(input, controller.IsClickDownUI());
                break;
            case GameState.ChestInventory when back || input.inventoryMenuUp:
                CloseByButton(Ui.ChestInventoryWindow);
                break;
            case GameState.InventoryMenu:
                ReadWindowKeys(input, Ui.InventoryWindow, input.inventoryMenuUp);
                break;
            case GameState.CraftMenu:
                ReadWindowKeys(input, Ui.CraftingWindow, input.craftMenuUp);
                break;
            case GameState.BuildingMenu:
                ReadWindowKeys(input, Ui.BuildingWindow, input.buildMenuUp);
                break;
            case GameState.Tutorial when back:
                CloseIfOpen(TutorialManager.Instance.floorTorchTutor);
                break;
            case GameState.TradeTrasher when back || input.inventoryMenuUp:
                Ui.TrasherInventoryWindow.CloseWindow();
                break;
            case GameState.ChestTreasureInventory when back || input.inventoryMenuUp:
                CloseByButton(Ui.TreasureChestInventoryWindow);
                break;
            case GameState.TextChat when (input.escapeDown || input.cancelActionDown) && !controller.IsClickDownUI():
                CloseIfOpen(Ui.ChatManagerUI);
                break;
            case GameState.RepaintMenu when back || input.buildMenuUp:
                CloseByButton(Ui.ColorBrushWindow);
                break;
        }
    }

    void ReadPlayKeys(InputControllerModel input, bool isOverUi)
    {
        var interactions = Player.Instance.Interactions;
        var isBuilding = interactions.buildMode || Ui.canBuilding.Active || Ui.canNotBuilding.Active;
        if (isBuilding && (input.escapeUp || input.cancelActionUp || input.inventoryMenuUp || input.craftMenuUp))
        {
            interactions.BuildUIOff();
            if (input.inventoryMenuUp) ChangeState(GameState.InventoryMenu);
            else if (input.craftMenuUp) ChangeState(GameState.CraftMenu);
        }
        else if (input.escapeUp)
        {
            AudioManager.Instance.PlayUIClick();
            PauseGame();
        }
        else if (input.buildMenuUp && CanOpenBuildingMenu && !isOverUi && !interactions.doActionFrame)
        {
            if (IsIsland) TopMessagingInfoController.Instance.CantUseItemOnIsland();
            else ChangeState(GameState.BuildingMenu);
        }
        // These keys stand for the buttons on the screen, with all that allows or forbids them.
        else if (input.inventoryMenuUp) Ui.inventoryButton.OnSubmit();
        else if (input.craftMenuUp) Ui.craftButton.OnSubmit();
        else if (input.textChat && !isOverUi && LobbyController.CanChat) ChangeState(GameState.TextChat);
    }

    /// <summary>Backpack, crafting and building: its own key closes the window, the key of another swaps it.</summary>
    void ReadWindowKeys(InputControllerModel input, WindowPopup window, bool ownKey)
    {
        if (ownKey || input.cancelActionUp || input.escapeUp)
        {
            // The press that closes a window must not also use what lies behind it.
            Player.Instance.Interactions.doActionFrame = true;
            CloseByButton(window);
        }
        else if (input.inventoryMenuUp) Swap(window, GameState.InventoryMenu);
        else if (input.craftMenuUp) Swap(window, GameState.CraftMenu);
        else if (input.buildMenuUp && (gameState == GameState.CraftMenu || CanOpenBuildingMenu)) Swap(window, GameState.BuildingMenu);
    }

    void Swap(WindowPopup window, GameState next)
    {
        window.CloseWindow();
        ChangeState(next);
    }

    static void CloseByButton(WindowPopup window)
    {
        if (window is InventoryWindow bag) bag.Button_Close();
        else if (window is RecipeWindow recipes) recipes.Button_Close();
        else if (window is ChestInventoryWindow chest) chest.Button_Close();
        else
        {
            AudioManager.Instance.Play("event:/UI/ui_inventory_close");
            window.CloseWindow();
        }
    }

    static void CloseIfOpen(WindowPopup? window)
    {
        if (window is { isOpen: true }) window.CloseWindow();
    }
}
