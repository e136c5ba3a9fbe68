namespace Quorin;

/// <summary>
/// A hand of the body the others see, for everything a player can hold. Held things exist once: they move between this
/// hand and the arms before their owner's eyes.
/// </summary>
public sealed class ThirdPersonItems : Component
{
    readonly Dictionary<SceneObject, TransformLocalView> transform2view = [];

    public bool IsRightHand { get; set; }

    public void ReparentToThirdPerson(Player player)
    {
        foreach (var thing in Held(player))
        {
            SaveView(thing);
            thing.SetParent(Object, keepWorldPose: false);
        }
        if (IsRightHand) GiveHook(player, Object);
        if (IsRightHand) player.Bandage.Object.Active = false;
        Object.SetLayerRecursively(Layers.Default);
    }

    public void ReparentToFirstPerson(Player player)
    {
        Object.SetLayerRecursively(Layers.FirstPerson);
        foreach (var thing in Held(player)) ApplyView(thing);
        if (IsRightHand) GiveHook(player, player.Parent_R_Bone);
    }

    /// <summary>The first place seen, the one on the arms, is kept.</summary>
    public void SaveView(SceneObject source) => transform2view.TryAdd(source, (TransformLocalView)source);

    public void ApplyView(SceneObject source)
    {
        if (transform2view.TryGetValue(source, out var view)) view.ApplyTo(source);
    }

    /// <summary>Players hold everything in their right hand; the left one has the second knuckleduster.</summary>
    IEnumerable<SceneObject> Held(Player player) => IsRightHand
        ? [.. player.Weapons.Select(static tool => tool.Object), .. player.Meals.Select(static meal => meal.Object)]
        : player.knukle.leftHandKnukle.OrNull() is { } second ? [second] : [];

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
