namespace Quorin;

/// <summary>A place for a Christmas tree. The tree is an item from the player's bag, so building it costs no materials.</summary>
public sealed class ChristmasTreeBuildTriggerCollider : LevelBuildTriggerCollider
{
    protected override void Charge(Player builder, BuildItemId kind) { }

    protected override void Pose(SceneObject piece, SceneObject ghost, BuildItemId kind) =>
        piece.SetPose(ghost.Position, Rotations.FromAngles(PhantomManager.defaultFloorRotation));

    protected override void Reward(Player builder, BuildItemId kind)
    {
        builder.BuildController.OnBuildItem(claimItem: true);
        builder.Interactions.BuildUIOff();
        ChristmasManager.Instance.OnBuildChristmasTree();
    }
}
