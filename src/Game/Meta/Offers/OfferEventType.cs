namespace Quorin;

public enum OfferEventType
{
    None, OnStartNewGame, OnBrokenHammer, PlayerLevelReached_6, PlayerLevelReached_15, OpenInventory_SurvivalistPack, OpenBuilding,
    ChooseBuilding_GardenPack, ChooseBuilding_BuilderPack, CloseInventory, CloseBuilding, PlayerLevelReached_8, OnBrokenHook, CompleteTutorial,
}
