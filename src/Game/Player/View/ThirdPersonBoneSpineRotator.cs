namespace Quorin;

/// <summary>Bends the body up and down with its player's view. No clip leads the bone it sits on.</summary>
public sealed class ThirdPersonBoneSpineRotator : Component
{
    Player? playerOwner;

    public float AngleLimit { get; set; } = 30;

    public void SetPlayerOwner(Player player) => playerOwner = player;

    protected override void OnLateFrame()
    {
        if (playerOwner.OrNull() is not { } player) return;

        // A pillow turns the eyes to the sky; a back that followed them would draw the head into the bed.
        var pitch = player.IsSleeping ? 0 : Rotations.Between(0, player.cameraControll.rotateX.Angles.X);
        Object.LocalRotation = Rotations.FromAngles(Math.Clamp(pitch, -AngleLimit, AngleLimit), 0, 0);
    }
}
