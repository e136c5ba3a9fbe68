namespace Quorin;

public enum UnlockDescriptionMessageType
{
    None, MinLevel, BuyTradeRaft, CanBeFoundIsland, BuyTradeRaftHolidayEvent, CanBeFoundIslandHolidayEvent,
}
