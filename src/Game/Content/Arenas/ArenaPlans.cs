using Item = Quorin.ItemType;

namespace Quorin;

/// <summary>The arenas that are shipped, one for each mode.</summary>
public static class ArenaPlans
{
    static readonly ArenaPlan.Prize[] wellPrizes =
    [
        new(Item.Mace, 5.5f, 5.5f, 1, Seconds: 40), new(Item.Katana, 5, 1, Seconds: 40), new(Item.Katana, 6, 10, Seconds: 40),
        new(Item.Crossbow, 6, 2, 1), new(Item.Crossbow, 5, 9, 1), new(Item.Spear, 1, 2), new(Item.Spear, 10, 9), new(Item.Bow, 10, 1), new(Item.Bow, 1, 10),
        new(Item.Bandage, 2, 5.5f, 1, 2), new(Item.Bandage, 9, 5.5f, 1, 2),
    ];

    public static readonly ArenaPlan SharkWell = new(RaftPlans.SharkWell)
    {
        Hour = 18.2f,
        Starts = [new(0, 4, Team: 1), new(0, 5.5f, Team: 1), new(0, 7, Team: 1), new(11, 7, Team: 2), new(11, 5.5f, Team: 2), new(11, 4, Team: 2)],
        Bases = [new(2, 5.5f, 1), new(9, 5.5f, 2)],
        Prizes = wellPrizes,
    };

    public static readonly Dictionary<PvPMode, ArenaPlan> All = new()
    {
        [PvPMode.DM] = SharkWell, [PvPMode.TDM] = SharkWell, [PvPMode.CTF] = SharkWell, [PvPMode.FreeMode] = SharkWell,
    };
}
