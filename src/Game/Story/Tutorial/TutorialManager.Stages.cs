using System.Collections;

namespace Quorin;

// How a stage is entered again, and what all stages share.
public sealed partial class TutorialManager
{
    static PlayerInventory Bag => Player.Instance.Inventory;
    static bool HookIsBack => Player.Instance.hook.inHand;
    static bool IsHammerOnHotbar => Bag.HasItemOnHotbar(ItemType.Hammer) || Bag.HasItemOnHotbar(ItemType.HammerDurable);
    static bool IsRodOnHotbar => Bag.HasItemOnHotbar(ItemType.FishingRod);

    void EnterStoredStage()
    {
        UnlockUpTo(TutorialStage);
        switch (TutorialStage)
        {
            case 1:
                ShowStartTutorialWindow();
                break;
            case 2:
                Go("Tutor2", Tutor_2_Cor());
                break;
            case 3:
                if (!isShowingLaterCurrentTutor) OpenCrafting(ItemType.Rope);
                Go("Tutor3", Tutor_3_Cor());
                break;
            case 4:
                if (!isShowingLaterCurrentTutor) OpenCrafting(ItemType.Hammer);
                Go("Tutor4", Tutor_4_Cor());
                break;
            case 5:
                GatherForFloor();
                break;
            case 6:
                Go("Tutor6", Tutor_6_Cor());
                break;
            case 7:
                TakeHammer();
                break;
            case 8:
                Go("Tutor8", Tutor_8_Cor());
                break;
            case 9:
                tutorialBuild = BuildItemId.Floor;
                Go("Tutor9", Tutor_9_Cor());
                break;
            case 10:
                Tutor_10();
                break;
            case 11:
                BuildWaterMaker();
                break;
            case 12:
                Go("Tutor12", Tutor_12_Cor());
                break;
            case 13:
                Go("Tutor13", Tutor_13_Cor());
                break;
            case 14:
                Ui.InventoryWindow.CloseWindow();
                Go("Tutor14", Tutor_14_Cor());
                break;
            case 15:
                PourWater();
                break;
            case 16:
                Drink();
                break;
            case 17:
                tutorialBuild = BuildItemId.Fireplace;
                Go("Tutor17", Tutor_17_Cor());
                break;
            case 18:
                Player.Instance.Interactions.BuildUIOff();
                CraftRod();
                break;
            case 19:
                EnterRodToHotbar();
                break;
            case 20:
                CatchFish();
                break;
            case 21:
                Go("Tutor21", Tutor_21_Cor());
                break;
            case 22:
                ToggleTutorialLimitFloor(false);
                sharkMeetUp = false;
                Go("Shark", Shark());
                break;
            case 23:
                BringShark();
                CraftSpear();
                break;
        }
    }

    void UnlockUpTo(int stage)
    {
        var crafts = stage switch { < 4 => -1, < 11 => 0, < 18 => 2, < 23 => 3, _ => 4 };
        var buildings = stage switch { < 10 => -1, < 17 => 0, _ => 1 };
        ChangeStatusCraftingCells(crafts, true);
        ChangeStatusBuildingCells(buildings, true);
    }

    void EnterRodToHotbar()
    {
        Ui.CraftingWindow.CloseWindow();
        if (!IsRodOnHotbar)
        {
            Go("Hotbar", Tutor_19_Cor());
            return;
        }
        var isLater = isShowingLaterCurrentTutor;
        Done(19, TutorialReportType.FishingRodOnHotbar, next: 20);
        if (isLater) CatchFish();
        else OpenTutorWindow(22, CatchFish);
    }

    /// <summary>Between death and return there is no player to ask.</summary>
    static Wait Until(Func<bool> isReached) => Wait.Until(() => Player.HasInstance && isReached());

    static int Count(ItemType item) => Bag.GetCountAtInventory(item);
    static bool Has(string task) => TutorialTasks.Of(task).Needs.All(static need => Count(need.Item) >= need.Count);
    static bool HasAny(params ReadOnlySpan<ItemType> items)
    {
        foreach (var item in items)
            if (Bag.HasInventoryItem(item)) return true;
        return false;
    }

    void Go(string task, IEnumerator stage)
    {
        Quest(task);
        Begin(stage);
    }

    static void Quest(string task) => Ui.questInfoWindow.OpenWindow(TutorialTasks.Of(task));
    static void CloseQuest() => Ui.questInfoWindow.CloseWindow();

    /// <summary>The stage's end, told and rewarded once.</summary>
    void Done(int stage, TutorialReportType type, int next, AddExpType reward = AddExpType.None)
    {
        CloseQuest();
        if (rewardedStage != stage)
        {
            rewardedStage = stage;
            Report(stage, type);
            if (reward != AddExpType.None) Player.Instance.Stats.AddExp(reward, 1);
        }
        ResetTutorialStageTimer();
        TutorialStage = next;
    }

    void Report(int stage, TutorialReportType type) => RaroZuzizorar.Instance?.ReportTutorialComplete(stage, type, TutorialStageTimer);

    void UnlockCraft(int cell) => craftingCells[cell]?.Unlock();
    void UnlockBuilding(int cell) => buildingCells[cell]?.Unlock();

    void OpenCrafting(ItemType item)
    {
        tutorialItem = item;
        OpenMenu(GameState.CraftMenu);
    }

    /// <summary>In place of another menu of play. Whoever is busy otherwise, with a trader or with dying, is left alone.</summary>
    static void OpenMenu(GameState menu)
    {
        if (Ui.IsOpenedAnyGameWindow() && !Ui.DeadWindow.isOpen) Ui.CloseInGameWindows();
        if (GameManager.Instance.GameState == GameState.InGame) GameManager.Instance.ChangeState(menu);
    }
}
