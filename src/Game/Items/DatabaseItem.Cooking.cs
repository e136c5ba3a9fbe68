namespace Quorin;

public partial class DatabaseItem
{
    public static ItemType GetCockedType(ItemType rawFoodType) => Array.Find(CookingTables.Dishes, dish => dish.Raw == rawFoodType).Cooked;
    public static ItemType GetRawFoodType(ItemType cockedType) => Array.Find(CookingTables.Dishes, dish => dish.Cooked == cockedType).Raw;
    public static float GetTimeCock(ItemType itemType) => Array.Find(CookingTables.Dishes, dish => dish.Raw == itemType).Seconds;
}
