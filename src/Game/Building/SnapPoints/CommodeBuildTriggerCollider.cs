namespace Quorin;

/// <summary>The top of a piece of furniture.</summary>
public sealed class CommodeBuildTriggerCollider : BaseBuildTriggerCollider
{
    public SceneObject attachParent = null!;

    public override void Attach(BasePoolingBuilding piece) => attachParent = piece.Object;
    protected override bool LevelsRoot => true;
    protected override SceneObject ParentOf(BuildItemId kind) => attachParent;
    protected override void Pose(SceneObject piece, SceneObject ghost, BuildItemId kind) => piece.SetPose(ghost.Position, ghost.Rotation);
    protected override void ResetAnchor() => ResetRotation();
}
