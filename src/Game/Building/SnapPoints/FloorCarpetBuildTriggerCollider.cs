namespace Quorin;

/// <summary>A deck, for what lies flat on it.</summary>
public sealed class FloorCarpetBuildTriggerCollider : BaseBuildTriggerCollider
{
    public SceneObject floorParent = null!;

    public override void Attach(BasePoolingBuilding piece) => floorParent = piece.Object;
    protected override bool LevelsRoot => true;
    protected override SceneObject ParentOf(BuildItemId kind) => floorParent;
    protected override void Pose(SceneObject piece, SceneObject ghost, BuildItemId kind) => piece.SetPose(ghost.Position, ghost.Rotation);
    protected override void ResetAnchor() => ResetRotation();
}
