namespace Quorin.UI;

/// <summary>One sign for each kind of match.</summary>
public static class ModeIcons
{
    public static Sprite Of(PvPMode mode) => mode switch
    {
        PvPMode.TDM => MenuIcons.Friends,
        PvPMode.CTF => ScreenIcons.Flag,
        PvPMode.FreeMode => ItemIcons.Of(ItemType.Hammer),
        _ => MenuIcons.Swords,
    };
}
