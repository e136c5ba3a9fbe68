namespace Quorin;

/// <summary>What earns experience.</summary>
public enum AddExpType
{
    None, HookedItem, PickupItem, CraftItem, BuildingItem,
    TutorialStage_Crafthammer, TutorialStage_FloorCreated, TutorialStage_WatermakerBuild, TutorialStage_WatermakerDrinkWater,
    ItemGrowed, Restore_Health_1Point, Restore_Food_1Point, Restore_Water_1Point, SharkKill, SharkDistillation, WaterPickupItem,
}
