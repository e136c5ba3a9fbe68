using static Quorin.ItemType;
using static Quorin.UnlockDescriptionMessageType;

namespace Quorin;

/// <summary>
/// The waves in which blueprints open up: from which level, for how many pearls, or for how many shell pearls at the trader.
/// A blueprint teaches the recipe of the item it is named after.
/// </summary>
public static class Blueprints
{
    public sealed record Wave(
        int Level, int Pearls, int Shells, UnlockDescriptionMessageType Source, ItemType[] Drafts, EventAccessType Holiday = EventAccessType.None);

    public static IReadOnlyList<Wave> Waves { get; } =
    [
        new(6, 20, 40, BuyTradeRaft, [
            DraftFence, DraftRailing_2, DraftWindowSmall, DraftWindowFrame, DraftDoorMetal, DraftCurtains, DraftPot, DraftFrame,
            DraftWoodPlatform, DraftConsole, DraftStairsLong, DraftThunderTarget,
        ]),
        new(10, 40, 60, BuyTradeRaft, [
            DraftIslandScanner, DraftSofa, DraftArmchair, DraftArmchairSmall, DraftBedDouble, DraftCoffeeTable, DraftCommode, DraftNightstand,
            DraftBookCase, DraftVase, DraftLamp, DraftBoombox, DraftGramophone, DraftGlobusDecor, DraftWelcomeCarpet, DraftRefrigerator, DraftBaitPoison,
        ]),
        new(12, 60, 150, CanBeFoundIsland, [
            DraftCabanHeadTrophy, DraftCabanCarpet, DraftDeerHeadTrophy, DraftDeerCarpet, DraftFishNet, DraftWallLogs, DraftWindowLogs,
            DraftDoorLogs, DraftWindowSmallLogs, DraftRoofTile, DraftRoofTileAngle, DraftRoofAngle, DraftRoofTriangle,
        ]),
        new(16, 50, 90, BuyTradeRaft, [
            DraftMill, DraftBaker, DraftDough, DraftBath, DraftSink, DraftToilet, DraftToiletPaper, DraftTowel, DraftMirror, DraftWasher,
            DraftTvSet, DraftCeilingFan, DraftBell, DraftPointer, DraftCallboard, DraftLiftButton, DraftLiftDisplay,
        ]),
        new(8, 0, 50, BuyTradeRaftHolidayEvent, [DraftPumpkinTorchFloor, DraftSharkHeadZombieTrophy], EventAccessType.Halloween),
        new(8, 0, 50, BuyTradeRaftHolidayEvent, [
            DraftChristmasWreath, DraftChristmasGarland, DraftSantaDeerCarpet, DraftSantaDeerHeadTrophy, DraftChristmasSharkHeadTrophy,
        ], EventAccessType.Christmas),
    ];

    static readonly Dictionary<ItemType, (ItemType Draft, Wave Wave)> byOutput =
        Waves.SelectMany(wave => wave.Drafts, (wave, draft) => (draft, wave)).ToDictionary(row => Taught(row.draft));

    /// <summary>The blueprint that teaches how to make something.</summary>
    public static (ItemType Draft, Wave Wave) For(ItemType output) => byOutput[output];

    static ItemType Taught(ItemType draft) => Enum.Parse<ItemType>(draft.ToString()["Draft".Length..]);
}
