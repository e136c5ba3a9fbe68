namespace Quorin;

/// <summary>The kinds of building pieces. Worlds and messages carry the numbers, so they never change.</summary>
public enum BuildItemId : byte
{
    None, Floor, Wall, Door, Stairs, Ceil, Watermaker, Fireplace, Chest, Window, Column, PalmBox, Spikes, TorchFloor, TorchWall,
    ResourceNet, Bed, Table, RagSmall, FurnaceBig, WaterCollector, BigChest, SharkHeadTrophy, FishTrophy, Carpet, PirateFlag,
    GardenBox, GardenBoxBig, Rails, Ladder, Clocks, WaterBarrel, Aquarium, AnchorFloor = 34, CabanHeadTrophy, DeerHeadTrophy,
    IslandScanner, BowTarget, Roof, Kamin, CabanCarpet, DeerCarpet, Kayak, ThunderTarget, DoorBox, FishNet, PumpkinTorchFloor,
    SharkHeadTrophyZombie, SantaDeerCarpet, SantaDeerHeadTrophy, ChristmasWreath, ChristmasGarland, ChristmasSharkHeadTrophy,
    ChristmasTree, BedDouble, Sofa, Armchair, BookCase, CoffeeTable, Commode, Nightstand, Pot, Boombox, Curtains, Frame, Gramophone,
    Lamp, Vase, Refrigerator, Fence, WoodPlatform, StairsLong, CeilingFan, GlobusDecor, Console, WindowSmall, WindowFrame, RoofTile,
    RoofTileAngle, RoofAngle, DoorMetal, Railing_2, WallLogs, WindowLogs, DoorLogs, WindowSmallLogs, Bath, Bell, Mirror, Pointer,
    Sink, Toilet, ToiletPaper, Towel, TvSet, WelcomeCarpet, Callboard, Lift, LiftButton, LiftDisplay, LiftExpand, Mill, Baker,
    KaminExpand, ArmchairSmall, Washer, RoofTriangle,
}
