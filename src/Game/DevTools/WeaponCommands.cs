namespace Quorin;

/// <summary>Lets a developer look at weapons.</summary>
static class WeaponCommands
{
    [ConsoleCommand("give", "puts items into the bag, for example: give BowArrow_Level1 20")]
    static void Give(ItemType item, int count = 1) => Player.Instance.Inventory.AddItem(item, count, hotBarInclude: false);
}
