namespace Quorin;

/// <summary>What belongs to an item in the hands: its tools, and the HUD controls that work them.</summary>
sealed record HeldThing(Func<Player, PlayerBaseWeapon[]> Tools, Func<BaseUIManager, SceneObject[]> Controls)
{
    static readonly Func<BaseUIManager, SceneObject[]> nothing = static _ => [];
    static readonly Func<BaseUIManager, SceneObject[]> attack = static ui => [ui.buttonAttack];
    static readonly Func<BaseUIManager, SceneObject[]> bow = static ui => [ui.buttonBowAttack, ui.buttonArrowTypeSwitch];

    static readonly HeldThing bucket = new(static _ => [], static ui => [ui.buttonInteract]) { HiddenOnTakingOut = static ui => [ui.buttonInteract] };
    static readonly HeldThing hook = new(static p => [p.hook], static ui => [ui.buttonHook]);
    static readonly HeldThing hammer = new(static p => [p.hammer], static ui => [ui.buildingPlan]) { ShownOnTakingOut = static ui => [ui.buildingPlan] };
    static readonly HeldThing rod = new(static p => p.FishingRods, static ui => [ui.fishingFinish, ui.fishingStart])
    {
        ShownOnTakingOut = static ui => [ui.fishingStart],
    };
    static readonly HeldThing spear = new(static p => [p.spear, p.metalSpear], attack);
    static readonly HeldThing bait = new(static p => [p.bait, p.baitPoison], static ui => [ui.buttonBait]);

    static readonly Dictionary<ItemType, HeldThing> all = new()
    {
        [ItemType.Bucket] = bucket,
        [ItemType.BucketFull] = bucket,
        [ItemType.HookWithRope] = hook,
        [ItemType.HookWithRopeDurable] = hook,
        [ItemType.Hammer] = hammer,
        [ItemType.HammerDurable] = hammer,
        [ItemType.Axe] = new(static p => [p.axe], static ui => [ui.chopButton]) { ShownOnTakingOut = static ui => [ui.chopButton] },
        [ItemType.FishingRod] = rod,
        [ItemType.MetalFishingRod] = rod,
        [ItemType.Bow] = new(static p => [p.bow], bow) { HiddenOnTakingOut = bow },
        [ItemType.Crossbow] = new(static p => [p.crossbow], bow) { ShownOnTakingOut = attack },
        [ItemType.Katana] = Melee(static p => [p.katana]),
        [ItemType.Knukle] = Melee(static p => [p.knukle]),
        [ItemType.Mace] = Melee(static p => [p.mace]),
        [ItemType.ThrowingAxe] = Melee(static p => [p.throwingAxe]),
        [ItemType.Whip] = Melee(static p => [p.whip]),
        [ItemType.Brush] = new(static p => [p.brush], nothing) { ShownOnTakingOut = static ui => [ui.paintingPlan] },
        [ItemType.Spear] = spear,
        [ItemType.MetalSpear] = spear,
        [ItemType.SignalPistol] = new(static p => [p.signalPistol], nothing),
        [ItemType.Compas] = new(static p => [p.compas], nothing),
        [ItemType.Extinguisher] = new(static p => [p.extinguisher], static ui => [ui.buttonExinguish]),
        [ItemType.Flashlight] = new(static p => [p.flashlight], nothing),
        [ItemType.Bait] = bait,
        [ItemType.BaitPoison] = bait,
    };

    public Func<BaseUIManager, SceneObject[]> ShownOnTakingOut { get; init; } = nothing;
    public Func<BaseUIManager, SceneObject[]> HiddenOnTakingOut { get; init; } = nothing;

    /// <summary>The tool of the item itself, where two kinds share a row.</summary>
    public PlayerBaseWeapon? Tool(Player player, ItemType item) => Tools(player).FirstOrDefault(tool => tool.itemType == item) ?? Tools(player).FirstOrDefault();

    public static HeldThing? Of(ItemType item) => all.GetValueOrDefault(item);

    static HeldThing Melee(Func<Player, PlayerBaseWeapon[]> tool) => new(tool, attack) { ShownOnTakingOut = attack };
}
