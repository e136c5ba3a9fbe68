namespace Quorin;

/// <summary>How experience is earned and what the levels cost.</summary>
public static class LevelTable
{
    /// <summary>Needed to leave a level, indexed by the level itself.</summary>
    public static int[] ExpNeed { get; } =
    [
        0, 100, 200, 300, 350, 450, 550, 700, 900, 1100, 1300, 1500, 1700,
        1900, 2100, 2300, 2500, 2700, 2900, 3100, 3300, 3500, 3700, 3900, 4100, 4300,
    ];

    public static IReadOnlyDictionary<AddExpType, int> ExpFor { get; } = new Dictionary<AddExpType, int>
    {
        [AddExpType.HookedItem] = 5,
        [AddExpType.WaterPickupItem] = 5,
        [AddExpType.PickupItem] = 5,
        [AddExpType.CraftItem] = 5,
        [AddExpType.BuildingItem] = 10,
        [AddExpType.TutorialStage_Crafthammer] = 25,
        [AddExpType.TutorialStage_FloorCreated] = 25,
        [AddExpType.TutorialStage_WatermakerBuild] = 25,
        [AddExpType.TutorialStage_WatermakerDrinkWater] = 25,
        [AddExpType.ItemGrowed] = 15,
        [AddExpType.Restore_Health_1Point] = 1,
        [AddExpType.Restore_Food_1Point] = 1,
        [AddExpType.Restore_Water_1Point] = 1,
        [AddExpType.SharkDistillation] = 30,
        [AddExpType.SharkKill] = 150,
    };
}
