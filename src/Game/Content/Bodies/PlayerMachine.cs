using static Quorin.Animations.ActionAnimationType;
using Item = Quorin.ItemType;

namespace Quorin;

/// <summary>
/// What a player's arms and body can do, when each motion runs and what it tells the game.
/// Arms and body know the same parameters; each brings clips of its own.
/// </summary>
public static class PlayerMachine
{
    const string Rest = "Rest", Empty = "Empty";

    static readonly (string Trigger, Item Food)[] meals =
    [
        ("Eat_WaterBottle", Item.WaterBottle), ("Eat_Cabbage", Item.Cabbage), ("Eat_CannedFood", Item.CannedFood), ("Eat_Carrot", Item.Carrot),
        ("Eat_CoconutOpen", Item.Coconut_Open), ("Eat_Potato", Item.CookedPotato), ("Eat_CupFull", Item.CupFull), ("Eat_Fish", Item.CookedFish),
        ("Eat_Shark", Item.CookedShark), ("Eat_AnimalMeat", Item.CoockedCabanMeat), ("Eat_Bread", Item.Bread), ("Heal_Bandage", Item.Bandage),
    ];

    static readonly Item[] heldItems =
    [
        Item.HookWithRope, Item.HookWithRopeDurable, Item.Hammer, Item.HammerDurable, Item.Axe, Item.Spear, Item.MetalSpear, Item.CupFull,
        Item.FishingRod, Item.MetalFishingRod, Item.SignalPistol, Item.Bow, Item.Compas, Item.Extinguisher, Item.Flashlight, Item.Bait,
        Item.BaitPoison, Item.Crossbow, Item.Katana, Item.Knukle, Item.Mace, Item.ThrowingAxe, Item.Whip, Item.Brush,
    ];

    public static AnimationSet Arms { get; } = new("Arms", set => Author(set, ArmClips.Get, isBody: false));
    public static AnimationSet Body { get; } = new("Body", set => Author(set, BodyClips.Get, isBody: true));

    static void Author(AnimationSet set, Func<string, AnimationClip> clips, bool isBody)
    {
        Declare(set);
        if (isBody) set.Bools("Captain_Welcome");
        var moves = set.Layer("Moves");
        var walk = AddMoves(moves, clips);
        if (isBody) AddPostures(moves, walk, clips);
        AddHolding(set.Layer("Holding"), clips);
        AddGestures(set.Layer("Gestures"), clips, isBody);
    }

    static void Declare(AnimationSet set)
    {
        set.Floats("Move", "Sprint", "MoveDirX", "MoveDirY", "Crossbow_HasAmmo", "MeleeAttackType", "AttackType");
        set.Float("SwimingSpeedMult", 1);
        set.Ints("ItemType", "FishingRod_CatchItemType");
        set.Bools("Swiming", "Jumping", "IsDead", "Sit", "Sleep", "Blocked", "Shoot_bool", "Reload_bool", "Attack",
            "Items_Take", "Items_Place", "Items_Use", "Watering", "HookIdle", "HookSwing", "HookThrow", "HookPull", "BaitSwing", "BaitThrow",
            "Extinguisher_Use", "Flashlight_Reload", "SignalPistol_Shoot", "SignalPistol_Reload");
        set.Triggers("Backet_Pour_Watering");
    }

    static AnimationState AddMoves(AnimationLayer layer, Func<string, AnimationClip> clips)
    {
        var walking = new BlendTree("Move").Add(clips("Idle"), 0).Add(clips("Walk"), 3).Add(clips("Run"), 4.5f);
        var walk = layer.State("Walk", walking).To("Swim", "Swiming");
        layer.State("Swim", clips("Swim")).SpeedFrom("SwimingSpeedMult").To("Walk", When.Not("Swiming"));
        layer.Gesture("SwimingClimbRaft", clips("Take")).With<ClimbRaftEndStateBehavior>();
        return walk;
    }

    /// <summary>The strongest stands first: the dead do not sit.</summary>
    static void AddPostures(AnimationLayer layer, AnimationState walk, Func<string, AnimationClip> clips)
    {
        foreach (var (parameter, clip) in (ReadOnlySpan<(string, string)>)[("IsDead", "Die"), ("Sleep", "Lie"), ("Sit", "Sit"), ("Jumping", "Jump")])
        {
            walk.To(parameter, parameter);
            layer.State(parameter, clips(clip)).To("Walk", When.Not(parameter));
        }
    }

    /// <summary>One pose for every tool; beginning it takes the tool out, ending it puts the tool away.</summary>
    static void AddHolding(AnimationLayer layer, Func<string, AnimationClip> clips)
    {
        layer.State(Empty);
        foreach (var item in heldItems)
        {
            layer.Any.To(item.ToString(), When.Equal("ItemType", (int)item));
            layer.State(item.ToString(), clips(item is Item.HookWithRope or Item.HookWithRopeDurable ? "HoldRope" : "Hold")).To(Empty, When.NotEqual("ItemType", (int)item))
                .With(() => new ShowItemStateBehavior((int)item))
                .With(() => new HideItemStateBehavior(item));
        }
    }

    static void AddGestures(AnimationLayer layer, Func<string, AnimationClip> clips, bool isBody)
    {
        var rest = layer.State(Rest);
        foreach (var (trigger, food) in meals)
            layer.Gesture(trigger, clips("Eat")).Tells(new(0.05f, EatBegin, food), new(0.45f, EatDrinkSound, food), new(0.95f, EatEnd, food));

        While("Items_Take", "Take");
        While("Items_Place", "Place");
        While("Items_Use", "Use").Tells(new(0, Blocker), new(0.5f, CanUse), new(0.95f, UseEnd), new(0.96f, UnBlocker));
        While("Watering", "Pour").Tells(new(0, Blocker), new(0.5f, CanUse), new(0.95f, UseEnd), new(0.96f, UnBlocker));
        if (isBody) While("Captain_Welcome", "Wave");
        else layer.Gesture("Captain_Welcome", clips("Wave"));

        layer.Gesture("Hammer_Build", clips("Build"));
        layer.Gesture("Axe_Destroy", clips("Chop"));
        AddBlows();
        AddHook();
        AddFishing();

        layer.Gesture("Backet_Draw", clips("Pour")).Tells(new(0.5f, ToggleWater, Value: true));
        layer.Gesture("Backet_Pour", clips("Pour")).Tells(new(0.5f, ToggleWater, Value: false));
        While("BaitSwing", "Whirl");
        While("BaitThrow", "Throw");
        While("Extinguisher_Use", "Hold");
        While("Flashlight_Reload", "Use");
        While("SignalPistol_Shoot", "Build");
        While("SignalPistol_Reload", "Use");

        void AddBlows()
        {
            foreach (var spear in (Item[])[Item.Spear, Item.MetalSpear])
                Attack(spear, "Stab", SoundType.swing_light).Tells(new(0.45f, SpearAttack));
            Attack(Item.Katana, "Swing", SoundType.swing_light);
            Attack(Item.Knukle, "Stab", SoundType.swing_light);
            Attack(Item.Mace, "Chop", SoundType.swing_heavy);
            Attack(Item.Whip, "Swing", SoundType.whip_swing);
            Attack(Item.ThrowingAxe, "Throw", SoundType.swing_heavy);
        }

        void AddHook()
        {
            While("HookSwing", "Whirl").Tells(new(0, SetHand, Value: true));
            While("HookThrow", "Throw").Tells(new(0, SetHand, Value: false));
            While("HookPull", "Pull");
        }

        void AddFishing()
        {
            layer.Gesture("FishingRod_RodSwing", clips("Throw"));
            layer.Gesture("FishingRod_RodPull", clips("Use"));
            layer.Gesture("FishingRod_StartCatch", clips("Use"));
            layer.Gesture("FishingRod_FishCatch", clips("Eat")).With<FishTakeStateBehavior>();
        }

        // From rest only: two switches that are on together would take turns otherwise.
        AnimationState While(string parameter, string clip)
        {
            rest.To(parameter, parameter);
            return layer.State(parameter, clips(clip)).To(Rest, When.Not(parameter));
        }

        AnimationState Attack(Item weapon, string clip, SoundType sound)
        {
            var name = $"Attack_{weapon}";
            rest.To(name, "Attack", When.Equal("ItemType", (int)weapon));
            return layer.State(name, clips(clip)).Then(Rest)
                .With(() => new PlaySoundStateBehavior(sound, 0.4f, isLocalSound: true))
                .With(() => new PlaySoundStateBehavior(sound, 0.4f, isLocalSound: false));
        }
    }

    static AnimationState Tells(this AnimationState state, CustomAnimationEvent first, params CustomAnimationEvent[] more) =>
        state.With(() => new CustomStateBehavior([first, .. more]));
}
