namespace Quorin;

// Pieces without a behaviour of their own.

public sealed class ColumnBaseBuilding : SavedBuilding<SBIColumn>;
public sealed class SpikesBaseBuilding : SavedBuilding<SBISpike>;
public sealed class BedBaseBuilding : SavedBuilding<SBIBed>;
public sealed class TableBaseBuilding : SavedBuilding<SBITable>;
public sealed class RagSmallBaseBuilding : SavedBuilding<SBIRagSmall>;
public sealed class SharkHeadTrophyBaseBuilding : SavedBuilding<SBISharkHeadTrophy>;
public sealed class FishTrophyBaseBuilding : SavedBuilding<SBIFishTrophy>;
public sealed class CarpetBaseBuilding : SavedBuilding<SBICarpet>;
public sealed class PirateFlagBaseBuilding : SavedBuilding<SBIPirateFlag>;
public sealed class RailsBaseBuilding : SavedBuilding<SBIRails>;
public sealed class ClockBaseBuilding : SavedBuilding<SBIClock>;
public sealed class CabanHeadTrophyBaseBuilding : SavedBuilding<SBICabanHeadTrophy>;
public sealed class DeerHeadTrophyBaseBuilding : SavedBuilding<SBIDeerHeadTrophy>;
public sealed class BowTargetBaseBuilding : SavedBuilding<SBIBowTarget>;
public sealed class CabanCarpetBaseBuilding : SavedBuilding<SBICabanCarpet>;
public sealed class SharkHeadZombieTrophyBaseBuilding : SavedBuilding<SBISharkHeadZombieTrophy>;
public sealed class SantaDeerHeadTrophyBaseBuilding : SavedBuilding<SBISantaDeerHeadTrophy>;
public sealed class ChristmasWreathBaseBuilding : SavedBuilding<SBIChristmasWreath>;
public sealed class ChristmasSharkHeadTrophyBaseBuilding : SavedBuilding<SBIChristmasSharkHeadTrophy>;
public sealed class BedDoubleBaseBuilding : SavedBuilding<SBIBedDouble>;
public sealed class SofaBaseBuilding : SavedBuilding<SBISofa>;
public sealed class ArmchairBaseBuilding : SavedBuilding<SBIArmchair>;
public sealed class BookCaseBaseBuilding : SavedBuilding<SBIBookCase>;
public sealed class CofeeTableBaseBuilding : SavedBuilding<SBICofeeTable>;
public sealed class CurtainsBaseBuilding : SavedBuilding<SBICurtains>;
public sealed class FrameBaseBuilding : SavedBuilding<SBIFrame>;
public sealed class FenceBaseBuilding : SavedBuilding<SBIFence>;
public sealed class WoodPlatformBaseBuilding : SavedBuilding<SBIWoodPlatform>;
public sealed class GlobusBaseBuilding : SavedBuilding<SBIGlobus>;
public sealed class ConsoleBaseBuilding : SavedBuilding<SBIConsole>;
public sealed class WindowFrameBaseBuilding : SavedBuilding<SBIWindowFrame>;
public sealed class RoofTileAngleBaseBuilding : SavedBuilding<SBIRoofTileAngle>;
public sealed class RoofAngelBaseBuilding : SavedBuilding<SBIRoofAngle>;
public sealed class Rails02BaseBuilding : SavedBuilding<SBIRails2>;
public sealed class BellBaseBuilding : SavedBuilding<SBIBell>;
public sealed class MirrorBaseBuilding : SavedBuilding<SBIMirror>;
public sealed class ToiletBaseBuilding : SavedBuilding<SBIToilet>;
public sealed class ToiletPaperBaseBuilding : SavedBuilding<SBIToiletPaper>;
public sealed class TowelBaseBuilding : SavedBuilding<SBITowel>;
public sealed class TVSetBaseBuilding : SavedBuilding<SBITvSet>;
public sealed class WelcomeCarpetBaseBuilding : SavedBuilding<SBIWelcomeCarpet>;
public sealed class ArmchairSmallBaseBuilding : SavedBuilding<SBIArmchairSmall>;
public sealed class WasherBaseBuilding : SavedBuilding<SBIWasher>;
public sealed class RoofTriangleBaseBuilding : SavedBuilding<SBIRoofTriangle>;

public sealed class WallBaseBuilding : SavedBuilding<SBIWall>;
public sealed class DoorBaseBuilding : SavedBuilding<SBIDoor>;
public sealed class WindowBaseBuilding : SavedBuilding<SBIWindow>;
public sealed class WindowSmallBaseBuilding : SavedBuilding<SBIWindowSmall>;

public sealed class WallLogBaseBuilding : LogBuilding<SBIWall>;
public sealed class DoorLogBaseBuilding : LogBuilding<SBIDoor>;
public sealed class WindowLogBaseBuilding : LogBuilding<SBIWindow>;
public sealed class WindowSmallLogBaseBuilding : LogBuilding<SBIWindowSmall>;
