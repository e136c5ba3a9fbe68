namespace Quorin;

public enum TutorialReportType
{
    Begin, SharkMeeted, GainMaterialHammer, CraftRopes, CraftHammer, GainPlanksSeaweed, GainRopes, BuildingWindowOpened, FloorCreated,
    GainedWaterMakerMaterial, WatermakerBuilded, WatermakerFilled, WatermakerMaterialOnHotbar, WatermakerGainedCupWood, WatermakerAwaitWater,
    WatermakerDrinkedWater, FireplaceBuilded, FishingRodCrafted, FishingRodOnHotbar, FishCaptured, WatermakerCollectForCraft, WatermakerCraftCupBucket, FishFryed,
}
