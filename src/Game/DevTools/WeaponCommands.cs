namespace Quorin;

/// <summary>Lets a developer look at weapons.</summary>
static class WeaponCommands
{
    [ConsoleCommand("give", "puts items into the bag, for example: give BowArrow_Level1 20")]
    static void Give(ItemType item, int count = 1) => Player.Instance.Inventory.AddItem(item, count, hotBarInclude: false);

    [ConsoleCommand("duel", "shows what a match shows, as if the player had just hit somebody and been hit")]
    static void Duel()
    {
        var ui = BaseUIManager.Instance;
        ui.PvPCrosshair.OpenWindow();
        ui.PvPDamageIndicator.OpenWindow();
        ui.PvPDamageIndicator.OnTakeDamage(Player.Instance, IsBlockDamage: false);
        ui.PvPCrosshair.OnHit();
    }
}
