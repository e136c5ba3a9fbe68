namespace Quorin;

/// <summary>Every kind of thing that a slot can hold. Saves and messages carry the numbers, so they never change.</summary>
public enum ItemType
{
    None, Planks, Scrap, Dirt, Seaweed, PalmSeeds = 6, Bucket, BucketFull, Hook, Rope, HookWithRope, Hammer, Axe, RawFish = 15,
    CookedFish, RawShark, CookedShark, Spear, Cup = 30, CupFull, CupFat, FishingRod = 34, WaterBottle, Coconut_Closed, Coconut_Open,
    Rags = 42, RagSmall = 45, MetalFishingRod, MetalSpear, SharkHead, Carpet, PirateFlag, RawFishSmall_2, CookedFishSmall_2,
    RawFishSmall_3, CookedFishSmall_3, RawFishBig_1, CookedFishBig_1, CarrotSeeds, Carrot, CabbageSeeds, Cabbage, SignalPistol,
    SignalPistolAmmo, RawPotato, CookedPotato, CannedFood, EmptyBottle, CabanHead, DeerHead, Bow, BowArrow_Level1, FishBone,
    SharkTooth, DeerSkin, CabanSkin, Leyka, Compas, Kamin, Extinguisher = 80, Kayak, IslandScannerSupplyPower,
    IslandScannerRoutePageSmall, ThunderTarget, Clue, Snails, DoorBox, Flashlight, FlashlightBattery, RawPoisonFish,
    CookedPoisonFish, RawBeautifulFish, CookedBeautifulFish, OldShoe, Flyer, Bandage, IslandScannerMicrowave, IslandScannerMonitor,
    IslandScannerPrinter, IslandScannerRadio, IslandScannerUmbrella, RawCabanMeat, CoockedCabanMeat, RawDeerMeat, CoockedDeerMeat,
    Bait, BaitPoison, BowArrow_Poison, IslandScannerRoutePageMedium, IslandScannerRoutePageBig, PumpkinTorchFloor,
    SharkHeadZombieTrophy, Pumpkin, PumpkinSeeds, SharkHeadZombie, ChristmasWreath, ChristmasGarland, SantaDeerCarpet,
    SantaDeerHeadTrophy, ChristmasSharkHeadTrophy, ChristmasSharkHead, SantaDeerSkin, SantaDeerHead, ChristmasTree, ChristmasTreeToy,
    IslandScannerRoutePageChristmas, BedDouble, Sofa, Armchair, BookCase, CoffeeTable, Commode, Nightstand, Pot, Boombox, Curtains,
    Frame, Gramophone, Lamp, Vase, LightBulb, GramophonePlate, GramophoneSpeaker, ElectronicParts, PoinsettiaFlower, HerbarFlower,
    StrelitziaFlower, Crossbow, Katana, Knukle, Mace, ThrowingAxe, Whip, CrossbowBolt, CrossbowBoltPoison, Bath, Bell, Mirror,
    Pointer, Sink, Toilet, ToiletPaper, Towel, TvSet, WelcomeCarpet, Callboard, Lift, LiftButton, LiftDisplay, LiftExpand, Brush,
    BankPaint, IslandScannerSupplyPowerDischarged, Mill, Baker, Wheat, WheatSeeds, Meal, Dough, Bread, KaminExpand, ArmchairSmall,
    Washer, HookWithRopeDurable, RoofTriangle,

    // Building pieces
    Floor = 200, Wall, Door, Stairs, Ceil, Watermaker, Fireplace, Chest, Window, Column, PalmBox, Spikes, TorchFloor, TorchWall,
    ResourceNet, Bed, Table, FurnaceBig, WaterCollector, BigChest, SharkHeadTrophy, FishTrophy, GardenBox, GardenBoxBig, Rails,
    Ladder, Clocks, WaterBarrel, Aquarium, AnchorFloor = 230, Anchor, CabanHeadTrophy, DeerHeadTrophy, IslandScanner, BowTarget,
    Roof, CabanCarpet, DeerCarpet, FishNet, Refrigerator, Fence, WoodPlatform, StairsLong, CeilingFan, GlobusDecor, Console,
    WindowSmall, WindowFrame, RoofTile = 250, RoofTileAngle, RoofAngle, DoorMetal, Railing_2, WallLogs, WindowLogs, DoorLogs,
    WindowSmallLogs,

    // Blueprints
    DraftIslandScanner = 400, DraftCabanHeadTrophy, DraftCabanCarpet, DraftDeerHeadTrophy, DraftDeerCarpet, DraftBaitPoison,
    DraftThunderTarget, DraftFishNet, DraftPumpkinTorchFloor, DraftSharkHeadZombieTrophy, DraftChristmasWreath,
    DraftChristmasGarland, DraftSantaDeerCarpet, DraftSantaDeerHeadTrophy, DraftChristmasSharkHeadTrophy, DraftBedDouble, DraftSofa,
    DraftArmchair, DraftBookCase, DraftCoffeeTable, DraftCommode, DraftNightstand, DraftPot, DraftBoombox, DraftCurtains, DraftFrame,
    DraftGramophone, DraftLamp, DraftVase, DraftRefrigerator, DraftFence, DraftWoodPlatform, DraftStairsLong, DraftCeilingFan,
    DraftGlobusDecor, DraftConsole, DraftWindowSmall, DraftWindowFrame, DraftRoofTile, DraftRoofTileAngle, DraftRoofAngle,
    DraftDoorMetal, DraftRailing_2, DraftWallLogs, DraftWindowLogs, DraftDoorLogs, DraftWindowSmallLogs, DraftBath, DraftBell,
    DraftMirror, DraftPointer, DraftSink, DraftToilet, DraftToiletPaper, DraftTowel, DraftTvSet, DraftWelcomeCarpet, DraftCallboard,
    DraftLiftButton, DraftLiftDisplay, DraftMill, DraftBaker, DraftDough, DraftArmchairSmall, DraftWasher, DraftRoofTriangle,

    HammerDurable = 500, KeyDoor1 = 600, KeyDoor2, Custom = 20000, ShellPearl = 30000, Pearl,
}
