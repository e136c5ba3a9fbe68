namespace Quorin;

/// <summary>What windows with items sound like.</summary>
static class ItemSounds
{
    public static void Open() => Play("event:/UI/ui_inventory_open");
    public static void Close() => Play("event:/UI/ui_inventory_close");
    public static void Select() => AudioManager.Instance?.PlaySlotUIClick();
    public static void Move() => Play("event:/UI/ui_inventory_drag");
    public static void Destroy() => Play("event:/Character/Items/pl_item_destroy");
    public static void ChangeTool() => Play("event:/Character/Items/pl_change_tool");
    public static void Craft() => Play("event:/Character/Items/pl_craft");

    static void Play(string path) => AudioManager.Instance?.Play(path);
}
