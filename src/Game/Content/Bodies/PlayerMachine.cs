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

    /// <summary>Gestures start this fast: a press moves the hand at once.</summary>
    const float Quick = 0.06f;

    static readonly (string Trigger, Item Food, string Clip)[] meals =
    [
        ("Eat_WaterBottle", Item.WaterBottle, "Drink"), ("Eat_CupFull", Item.CupFull, "Drink"), ("Eat_CoconutOpen", Item.Coconut_Open, "Drink"),
        ("Eat_Cabbage", Item.Cabbage, "Eat"), ("Eat_Carrot", Item.Carrot, "Eat"), ("Eat_Potato", Item.CookedPotato, "Eat"), ("Eat_Fish", Item.CookedFish, "Eat"),
        ("Eat_Shark", Item.CookedShark, "Eat"), ("Eat_AnimalMeat", Item.CoockedCabanMeat, "Eat"), ("Eat_Bread", Item.Bread, "Eat"),
        ("Eat_CannedFood", Item.CannedFood, "Spoon"), ("Heal_Bandage", Item.Bandage, "Bandage"),
    ];

    /// <summary>What can be taken out, and the pose in which it is carried.</summary>
    static readonly (Item Item, string Clip)[] heldItems =
    [
        (Item.HookWithRope, "HoldHook"), (Item.HookWithRopeDurable, "HoldHook"), (Item.Hammer, "HoldTool"), (Item.HammerDurable, "HoldTool"), (Item.Axe, "HoldTool"),
        (Item.Spear, "HoldSpear"), (Item.MetalSpear, "HoldSpear"), (Item.CupFull, "HoldCup"), (Item.FishingRod, "HoldRod"), (Item.MetalFishingRod, "HoldRod"),
        (Item.SignalPistol, "HoldPistol"), (Item.Bow, "HoldBow"), (Item.Compas, "HoldFlat"), (Item.Extinguisher, "HoldPistol"), (Item.Flashlight, "HoldPistol"),
        (Item.Bait, "HoldHook"), (Item.BaitPoison, "HoldHook"), (Item.Crossbow, "HoldCrossbow"), (Item.Katana, "HoldBlade"), (Item.Knukle, "HoldFists"),
        (Item.Mace, "HoldHeavy"), (Item.ThrowingAxe, "HoldTool"), (Item.Whip, "HoldTool"), (Item.Brush, "HoldTool"),
    ];

    public static AnimationSet Arms { get; } = new("Arms", set => Author(set, ArmClips.Get, isBody: false));
    public static AnimationSet Body { get; } = new("Body", set => Author(set, BodyClips.Get, isBody: true));

    static void Author(AnimationSet set, Func<string, AnimationClip> clips, bool isBody)
    {
        Declare(set);
        if (isBody) set.Bools("Captain_Welcome");
        var moves = set.Layer("Moves");
        var walk = AddMoves(moves, clips, isBody);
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
    }

    static AnimationState AddMoves(AnimationLayer layer, Func<string, AnimationClip> clips, bool isBody)
    {
        var walking = new BlendTree("Move").Add(clips("Idle"), 0).Add(isBody ? AllWays(clips) : clips("Walk"), 3).Add(clips("Run"), 4.5f);
        var walk = layer.State("Walk", walking).To("Swim", "Swiming");
        layer.State("Swim", clips("Swim")).SpeedFrom("SwimingSpeedMult").To("Walk", When.Not("Swiming"));
        layer.Gesture("SwimingClimbRaft", clips("ClimbOut"), Quick).With<ClimbRaftEndStateBehavior>();
        return walk;
    }

    /// <summary>X is ahead and Y to the left.</summary>
    static BlendTree AllWays(Func<string, AnimationClip> clips) => new BlendTree("MoveDirX", "MoveDirY")
        .Add(clips("Walk"), 1).Add(clips("WalkBack"), -1).Add(clips("WalkRight"), 0, -1).Add(clips("WalkLeft"), 0, 1);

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
        // Whatever is no tool is carried in the same hand.
        layer.State(Empty).To("Goods", When.Is("ItemType"));
        layer.State("Goods", clips("Hold")).To(Empty, When.Not("ItemType"));
        foreach (var (item, pose) in heldItems)
        {
            layer.Any.To(item.ToString(), When.Equal("ItemType", (int)item));
            layer.State(item.ToString(), clips(pose)).To(Empty, When.NotEqual("ItemType", (int)item))
                .With(() => new ShowItemStateBehavior((int)item))
                .With(() => new HideItemStateBehavior(item));
        }
    }

    static void AddGestures(AnimationLayer layer, Func<string, AnimationClip> clips, bool isBody)
    {
        var rest = layer.State(Rest);
        foreach (var (trigger, food, clip) in meals)
            layer.Gesture(trigger, clips(clip)).Tells(new(0.05f, EatBegin, food), new(0.35f, EatDrinkSound, food), new(0.95f, EatEnd, food));

        While("Items_Take", "Take");
        While("Items_Place", "Place");
        While("Items_Use", "Use").Tells(new(0, Blocker), new(0.5f, CanUse), new(0.95f, UseEnd), new(0.96f, UnBlocker));
        While("Watering", "Pour").Tells(new(0, Blocker), new(0.5f, CanUse), new(0.95f, UseEnd), new(0.96f, UnBlocker));
        if (isBody) While("Captain_Welcome", "Wave");
        else layer.Gesture("Captain_Welcome", clips("Wave"), Quick);

        layer.Gesture("Hammer_Build", clips("Build"), Quick);
        layer.Gesture("Axe_Destroy", clips("Chop"), Quick);
        AddBlows();
        AddThrows("Hook");
        AddThrows("Bait");
        While("HookPull", "Pull");
        AddFishing();

        layer.Gesture("Backet_Draw", clips("Draw"), Quick).Tells(new(0.5f, ToggleWater, Value: true));
        layer.Gesture("Backet_Pour", clips("Pour"), Quick).Tells(new(0.6f, ToggleWater, Value: false));
        layer.Gesture("Backet_Pour_Watering", clips("Pour"), Quick).Tells(new(0.6f, ToggleWater, Value: false));
        While("Extinguisher_Use", "Spray");
        While("Flashlight_Reload", "Reload");
        While("SignalPistol_Shoot", "Shoot");
        While("SignalPistol_Reload", "Reload");
        While("Blocked", "Guard");

        void AddBlows()
        {
            foreach (var spear in (Item[])[Item.Spear, Item.MetalSpear])
                Attack(spear, clips("Stab"), SoundType.swing_light).Tells(new(0.42f, SpearAttack));
            Attack(Item.Katana, OneOf("Slash", "SlashBack"), SoundType.swing_light);
            Attack(Item.Knukle, OneOf("Punch", "PunchLeft"), SoundType.swing_light);
            Attack(Item.Mace, clips("Smash"), SoundType.swing_heavy);
            Attack(Item.Whip, clips("Lash"), SoundType.whip_swing);
            Attack(Item.ThrowingAxe, clips("Hurl"), SoundType.swing_heavy);
            Aim(Item.Bow, "DrawBow");
            Aim(Item.Crossbow, "Shoot");
        }

        // The first round is whirled until it is let go; the throw is always brought to its end.
        void AddThrows(string thing)
        {
            While($"{thing}Swing", "Whirl", $"{thing}Throw").Tells(new(0, SetHand, Value: false));
            rest.To($"{thing}Throw", Quick, $"{thing}Throw");
            layer.State($"{thing}Throw", clips("Throw")).Then(Rest).Tells(new(0, SetHand, Value: true));
        }

        void AddFishing()
        {
            layer.Gesture("FishingRod_RodSwing", clips("Cast"), Quick);
            layer.Gesture("FishingRod_RodPull", clips("Strike"), Quick);
            layer.Gesture("FishingRod_StartCatch", clips("Fight"), Quick);
            layer.Gesture("FishingRod_FishCatch", clips("ShowFish")).With<FishTakeStateBehavior>();
        }

        // From rest only: two switches that are on together would take turns otherwise.
        AnimationState While(string parameter, string clip, string? next = null)
        {
            rest.To(parameter, Quick, parameter);
            var state = layer.State(parameter, clips(clip));
            if (next is not null) state.To(next, Quick, next);
            return state.To(Rest, When.Not(parameter));
        }

        AnimationState Attack(Item weapon, Motion motion, SoundType sound)
        {
            var name = $"Attack_{weapon}";
            rest.To(name, Quick, "Attack", When.Equal("ItemType", (int)weapon));
            return layer.State(name, motion).Then(Rest)
                .With(() => new PlaySoundStateBehavior(sound, 0.4f, isLocalSound: true))
                .With(() => new PlaySoundStateBehavior(sound, 0.4f, isLocalSound: false));
        }

        // As long as the attack is on.
        void Aim(Item weapon, string clip)
        {
            var name = $"Attack_{weapon}";
            rest.To(name, Quick, "Attack", When.Equal("ItemType", (int)weapon));
            layer.State(name, clips(clip)).To(Rest, When.Not("Attack"));
        }

        BlendTree OneOf(string first, string second) => new BlendTree("MeleeAttackType").Add(clips(first), 0).Add(clips(second), 1);
    }

    static AnimationState Tells(this AnimationState state, CustomAnimationEvent first, params CustomAnimationEvent[] more) =>
        state.With(() => new CustomStateBehavior([first, .. more]));
}
