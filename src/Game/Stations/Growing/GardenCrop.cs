namespace Quorin;

/// <summary>What can be sown, and what it gives.</summary>
public sealed record GardenCrop(GardenCellType Type, ItemType Seeds, ItemType Food, int Least = 1, int Most = 1)
{
    public static readonly GardenCrop[] All =
    [
        new(GardenCellType.Carrot, ItemType.CarrotSeeds, ItemType.Carrot),
        new(GardenCellType.Cabbage, ItemType.CabbageSeeds, ItemType.Cabbage),
        new(GardenCellType.Potato, ItemType.RawPotato, ItemType.RawPotato, 3, 4),
        new(GardenCellType.Pumpkin, ItemType.PumpkinSeeds, ItemType.Pumpkin),
        new(GardenCellType.Wheat, ItemType.WheatSeeds, ItemType.Wheat),
    ];

    public static GardenCrop? From(ItemType seeds) => Array.Find(All, crop => crop.Seeds == seeds);
    public static GardenCrop? Of(GardenCellType type) => Array.Find(All, crop => crop.Type == type);
}
