namespace Quorin;

/// <summary>Deeds that are counted. The names are also the keys of the file.</summary>
public enum StatisticsId
{
    None, FishCatch, DaysSurvived, ItemCreated, FoodCoocked, WatermakerDone, LevelReached, SharkKilled, DieFromShark,
    SignalPistolEarned, SosSignals, LootedTransportCargo, SharkMeatEated, TraveledIsland, TreasureChestOpened, BuyTrades, FireExtinguish,
}
