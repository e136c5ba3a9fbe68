namespace Quorin;

/// <summary>
/// A hand of the body the others see, with a place for everything a player can hold. Held things exist once: they move
/// between this hand and the arms before their owner's eyes.
/// </summary>
public sealed class ThirdPersonItems : Component
{
    static readonly (string Anchor, Func<Player, Component?> Thing)[] things =
    [
        // The rope's loose end hangs from the other hand and goes where that goes.
        ("hook", static p => p.hook), ("hookRopePosZ", static _ => null),
        ("axe", static p => p.axe), ("hammer", static p => p.hammer), ("spear", static p => p.spear), ("metalSpear", static p => p.metalSpear),
        ("fishingRod", static p => p.fishingRod), ("metalMetalFishingRod", static p => p.metalMetalFishingRod), ("signalPistol", static p => p.signalPistol),
        ("bow", static p => p.bow), ("extinguisher", static p => p.extinguisher), ("compas", static p => p.compas), ("flashlight", static p => p.flashlight),
        ("bottleWater", static p => p.bottleWater), ("cannedFoodHand", static p => p.cannedFoodHand), ("CoockedPotato", static p => p.CoockedPotato),
        ("bread", static p => p.bread), ("SharkMeet", static p => p.SharkMeet), ("CoconatOpen", static p => p.CoconatOpen), ("Carrot", static p => p.Carrot),
        ("Cabbage", static p => p.Cabbage), ("FishMeet", static p => p.FishMeet), ("bucket", static p => p.bucket),
        ("cupWater", static p => p.cupWater), ("bandage", static p => p.Bandage), ("bait", static p => p.bait), ("baitPoison", static p => p.baitPoison),
        ("Crossbow", static p => p.crossbow), ("Katana", static p => p.katana), ("Knukle", static p => p.knukle), ("Mace", static p => p.mace),
        ("ThrowingAxe", static p => p.throwingAxe), ("Whip", static p => p.whip), ("Brush", static p => p.brush),
    ];

    readonly Dictionary<SceneObject, TransformLocalView> transform2view = [];

    public static IEnumerable<string> AnchorNames => things.Select(static thing => thing.Anchor);

    public bool IsRightHand { get; set; }

    /// <summary>Makes a hand whose places are all where it grips.</summary>
    public static void AddTo(SceneObject grip, bool isRight)
    {
        foreach (var name in AnchorNames) _ = new SceneObject(name, grip);
        grip.Add(new ThirdPersonItems { IsRightHand = isRight });
    }

    public void ReparentToThirdPerson(Player player)
    {
        foreach (var (thing, anchor) in Held(player))
        {
            SaveView(thing);
            thing.SetParent(anchor, keepWorldPose: false);
        }
        if (IsRightHand) GiveHook(player, Object.Child("hook")!);
        if (IsRightHand) player.Bandage.Object.Active = false;
        Object.SetLayerRecursively(Layers.Default);
    }

    public void ReparentToFirstPerson(Player player)
    {
        Object.SetLayerRecursively(Layers.FirstPerson);
        foreach (var (thing, _) in Held(player)) ApplyView(thing);
        if (IsRightHand) GiveHook(player, player.Parent_R_Bone);
    }

    /// <summary>The first place seen, the one on the arms, is kept.</summary>
    public void SaveView(SceneObject source) => transform2view.TryAdd(source, (TransformLocalView)source);

    public void ApplyView(SceneObject source)
    {
        if (transform2view.TryGetValue(source, out var view)) view.ApplyTo(source);
    }

    /// <summary>Players hold everything in their right hand; the left one has the second knuckleduster.</summary>
    IEnumerable<(SceneObject Thing, SceneObject Anchor)> Held(Player player)
    {
        if (!IsRightHand)
        {
            if (player.knukle.leftHandKnukle.OrNull() is { } second) yield return (second, Object.Child("Knukle")!);
            yield break;
        }

        foreach (var (anchorName, find) in things)
            if (find(player)?.Object is { } thing && Object.Child(anchorName) is { } anchor)
                yield return (thing, anchor);
    }

    /// <summary>A hook out at sea comes back: its rope runs through another hand now.</summary>
    static void GiveHook(Player player, SceneObject hand)
    {
        var hook = player.hook;
        if (hook.hand == hand) return;

        hook.hand = hand;
        hook.Object.LocalScale = Vector3.One;
        hook.lr.Object.Layer = player.cameraControll.IsFPSCamera() && player.IsLocal ? Layers.FirstPerson : Layers.Default;
        hook.ResetHook();
        if (hook.currentState != HookState.None) hook.ChangeStateForce(HookState.Idle);
    }
}
