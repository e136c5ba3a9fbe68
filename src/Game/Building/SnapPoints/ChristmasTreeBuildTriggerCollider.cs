namespace Quorin;

/// <summary>The place of a Christmas tree. It comes out of the bag and costs nothing more.</summary>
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
