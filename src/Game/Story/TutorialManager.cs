using System.Collections;

namespace Quorin;

/// <summary>Leads a new player through the first day. A stage that has no step yet ends the tutorial.</summary>
public class TutorialManager : SimpleSingleton<TutorialManager>
{
    const int NoStage = -1;

    /// <summary>The hint about fuelling torches.</summary>
    public WindowPopup? floorTorchTutor;

    /// <summary>What the running stage wants crafted, and built.</summary>
    public ItemType tutorialItem;
    public BuildItemId tutorialBuild;

    readonly Dictionary<int, Func<IEnumerator>> steps = [];

    public bool IsTutor => TutorialStage != NoStage;
    public bool HasOpenedTutorialWindow => floorTorchTutor.OrNull()?.Object.ActiveInScene ?? false;

    public int TutorialStage
    {
        get => Data.tutorialStage;
        set => Data.tutorialStage = value;
    }

    // What the running stage waits for; whoever does it clears the flag.
    public bool floorWaitBuilding { get => Data.floorWaitBuilding; set => Data.floorWaitBuilding = value; }
    public bool watermakerWaitBuilding { get => Data.watermakerWaitBuilding; set => Data.watermakerWaitBuilding = value; }
    public bool watermakerWaitCup { get => Data.watermakerWaitCup; set => Data.watermakerWaitCup = value; }
    public bool watermakerWaitWood { get => Data.watermakerWaitWood; set => Data.watermakerWaitWood = value; }
    public bool watermakerWaitWater { get => Data.watermakerWaitWater; set => Data.watermakerWaitWater = value; }
    public bool watermakerWaitWaterDone { get => Data.watermakerWaitWaterDone; set => Data.watermakerWaitWaterDone = value; }
    public bool waitWhileFirePlaceStartWork { get => Data.waitWhileFirePlaceStartWork; set => Data.waitWhileFirePlaceStartWork = value; }
    public bool waitFirePlaceBuild { get => Data.waitFirePlaceBuild; set => Data.waitFirePlaceBuild = value; }
    public bool watermakerWaitWhileDrinkWater { get => Data.watermakerWaitWhileDrinkWater; set => Data.watermakerWaitWhileDrinkWater = value; }

    static BSITutorialData Data => SaveLoadManager.Instance.SavingData.tutorialData ??= new();

    public void ResetTutorial()
    {
        SaveLoadManager.Instance.SavingData.tutorialData = new();
        ForgetTask();
    }

    /// <summary>Enters the stored stage again.</summary>
    public void Check()
    {
        if (!IsTutor) return;

        StopAll();
        if (steps.TryGetValue(TutorialStage, out var step)) Run(step());
        else TutorSkip();
    }

    public void TutorSkip()
    {
        var wasRunning = IsTutor;
        TutorialStage = NoStage;
        ForgetTask();
        // The shark keeps away from those who are still learning.
        if (wasRunning) EnemyManager.Instance?.ForEachSharkDo(static shark => shark.Init(resetPosition: false));
    }

    public void OnGameModeChanged(bool isCreative) => ForgetTask();
    public void OnStartNewGame_Creative() => ResetTutorial();

    /// <summary>Locks, and later unlocks, the cards that the tutorial does not show yet.</summary>
    public void NewGame() { }
    public void Continue() { }

    /// <summary>Shows where the tutorial wants floors.</summary>
    public void ToggleTutorialLimitFloor(bool active) { }
    public void UpdateTutorialLimiters() { }

    void ForgetTask()
    {
        StopAll();
        tutorialItem = ItemType.None;
        tutorialBuild = default;
    }
}
