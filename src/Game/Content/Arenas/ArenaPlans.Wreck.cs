using static Quorin.RaftPlans;
using Item = Quorin.ItemType;
using Kind = Quorin.BuildItemId;

namespace Quorin;

public static partial class ArenaPlans
{
    /// <summary>
    /// A ship that broke in two. Three ways from bow to stern: through the hold, over the deck with its fallen mast, and along the gangways
    /// outside the hull.
    /// </summary>
    public static readonly ArenaPlan Wreck = new(new RaftPlan(
        [
            [
                "   r r r r r r r r r r   ",
                "  r. . . . . . .H. . .r  ",
                " r                     r ",
                "r. . v . . . . . v . . .r",
                "           H H           ",
                "r. . . . . . . . . . . .r",
                "   H w d HIr rIH w d H   ",
                "r.H. . . .H   H. . . .H.r",
                "                         ",
                "r.d. . . .r   r. . v .d.r",
                "           r r           ",
                "r.H. .H. . . . . .W. .H.r",
                "                         ",
                "r.H. .W. . . . . .H. .H.r",
                "           r r           ",
                "r.d. ^ . .r   r. . . .d.r",
                "                         ",
                "r.H. . . .H   H. . . .H.r",
                "   H d w HIr rIH d w H   ",
                "r. . . . . . . . . . . .r",
                "           H H           ",
                "r. . . ^ . . . . . ^ . .r",
                " r                     r ",
                "  r. . .H. . . . . . .r  ",
                "   r r r r r r r r r r   ",
            ],
            [
                "                         ",
                "                         ",
                "                         ",
                "                         ",
                "                         ",
                "                         ",
                "   f   f f     f   f f   ",
                "  f. . . .f   f. . . .f  ",
                "                   f     ",
                "  f. . . .f   f. .f f.f  ",
                "   H       f f           ",
                "  f. .f. . . . . .f f.f  ",
                "                         ",
                "  f.f f. . . . . .f. .f  ",
                "           f f       H   ",
                "  f.f f. .f   f. . . .f  ",
                "     f                   ",
                "  f. . . .f   f. . . .f  ",
                "   f f   f     f f   f   ",
                "                         ",
                "                         ",
                "                         ",
                "                         ",
                "                         ",
                "                         ",
            ],
        ],
        [],
        [
            .. Twice(
                new(Kind.WaterBarrel, 1.3f, 3.4f), new(Kind.WaterBarrel, 1.9f, 3.3f), new(Kind.BigChest, 4, 8.2f, 0), new(Kind.Chest, 3.9f, 3.3f, 90), new(Kind.TorchWall, 2.5f + Wall, 5, East, Eyes), new(Kind.TorchWall, 2.5f - Wall, 5, West, Eyes),
                new(Kind.TorchWall, 0.5f - Wall, 5, West, Eyes), new(Kind.TorchWall, 0.5f - Wall, 6, West, Eyes), new(Kind.Table, 4.2f, 1.2f, 10), new(Kind.WaterBarrel, 7.3f, 1.5f), new(Kind.BigChest, 9.4f, 0.4f, 0),
                new(Kind.BookCase, 1.2f, 6, 90, 0, 1), new(Kind.WaterBarrel, 4, 3.4f, 0, 0, 1), new(Kind.Chest, 3.6f, 7.7f, 30, 0, 1), new(Kind.TorchFloor, 1.1f, 3.2f, 0, 0, 1), new(Kind.TorchFloor, 4, 7.9f, 0, 0, 1),
                new(Kind.PirateFlag, 1.1f, 8, 0, 0, 1)),
        ])
    {
        Paint = static (kind, storey, at) => kind is Kind.Fence ? tar : kind is Kind.WallLogs or Kind.DoorLogs or Kind.WindowSmallLogs or Kind.WindowLogs ? tar : null,
        Dressings =
        [
            new("Mast", 3, 4.6f, 0, 0, 1), new("Mast", 8, 6.4f, 0, 180, 1, 1, 1), new("FallenMast", 5.5f, 5.5f, 0.95f, 0, 1), new("Bowsprit", 0.4f, 5.5f, 0.2f, West, 1), new("SternLamp", 11, 5.5f, 0, East, 1),
            .. from column in (float[])[1.2f, 2.6f, 4] from side in (int[])[0, 1] select new Dressing("Rib", side == 0 ? column : 11 - column, side == 0 ? 2.45f : 8.55f, 0, side * 180, 0, 1, 0),
        ],
    })
    {
        Hour = 8.2f,
        Cloudiness = 0.75f,
        Sight = (11, 75),
        Starts = [new(1, 0, Team: 1), new(1, 3.3f, Team: 1), new(1.5f, 11, Team: 1), new(10, 11, Team: 2), new(10, 3.3f, Team: 2), new(9.5f, 0, Team: 2)],
        Prizes =
        [
            new(Item.Mace, 5.5f, 5.5f, 1, Seconds: 40), new(Item.Katana, 5.5f, 5.5f, Seconds: 40),
            .. Pairs(new(Item.MetalSpear, 4, 5), new(Item.Crossbow, 4, 4, 1), new(Item.Bow, 6, 1), new(Item.ThrowingAxe, 1, 1, Count: 5), new(Item.Bandage, 3, 8, 1, 2), new(Item.Whip, 3, 6)),
        ],
    };
}
