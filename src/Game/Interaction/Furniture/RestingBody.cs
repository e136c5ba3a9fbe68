namespace Quorin.Interaction;

/// <summary>The body that others see of somebody who sits or lies: the furniture holds it, not its own steps.</summary>
static class RestingBody
{
    public static void Hold(Player player, SceneObject? place)
    {
        if (place is null || player.CurrentCustomizationPlayer.OrNull() is not { } body) return;

        // Who plays alone shows nobody his movements, but sees himself in third person.
        player.armsAnimator.ThirdPersonNetAnimatorView.OrNull()?.ChangeApplyRootMotion = false;
        body.Object.SetPose(place.Position, place.Rotation);
    }

    public static void Release(Player player)
    {
        if (player.CurrentCustomizationPlayer.OrNull() is not { } body) return;

        player.armsAnimator.ThirdPersonNetAnimatorView.OrNull()?.ChangeApplyRootMotion = true;
        (body.Object.LocalPosition, body.Object.LocalRotation) = (Vector3.Zero, Quaternion.Identity);
    }
}
