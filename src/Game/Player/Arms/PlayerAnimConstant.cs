namespace Quorin;

/// <summary>The parameters of a player's animators.</summary>
public static class PlayerAnimConstant
{
    public static readonly ParameterId
        SwimingMoveMultiply = "SwimingSpeedMult", Move = "Move", Sprint = "Sprint", HammerBuild = "Hammer_Build", AxeDestroy = "Axe_Destroy",
        ItemsUse = "Items_Use", Sleep = "Sleep", Watering = "Watering", ItemsPlace = "Items_Place", ItemsTake = "Items_Take", Attack = "Attack",
        Swiming = "Swiming", SwimingClimbRaft = "SwimingClimbRaft", FishingRodStartCatch = "FishingRod_StartCatch",
        FishingRodCatchItemType = "FishingRod_CatchItemType", FishingRodFishCatch = "FishingRod_FishCatch",
        FishingRodRodSwing = "FishingRod_RodSwing", FishingRodRodPull = "FishingRod_RodPull", ItemTypeAnimation = "ItemType",
        ExtinguisherUse = "Extinguisher_Use", FlashlightReload = "Flashlight_Reload", HookSwingHash = "HookSwing", HookThrowHash = "HookThrow", HookIdleHash = "HookIdle",
        HookPull = "HookPull", SignalPistolShoot = "SignalPistol_Shoot", SignalPistolReload = "SignalPistol_Reload", Jumping = "Jumping",
        IsDead = "IsDead", CaptainWelcome = "Captain_Welcome", BaitSwingHash = "BaitSwing", BaitThrowHash = "BaitThrow", Sit = "Sit",
        MoveDirX = "MoveDirX", MoveDirY = "MoveDirY", Blocked = "Blocked";
}
