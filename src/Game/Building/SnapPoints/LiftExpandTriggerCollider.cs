namespace Quorin;

/// <summary>The top of a lift, for its next storey.</summary>
public class LiftExpandTriggerCollider : BaseBuildTriggerCollider
{
    public SceneObject attachParentTransform = null!;

    public override void Attach(BasePoolingBuilding piece) => attachParentTransform = piece.Object;

    protected override SceneObject ParentOf(BuildItemId kind) => attachParentTransform;
    protected override void Pose(SceneObject piece, SceneObject ghost, BuildItemId kind) => piece.SetPose(ghost.Position, ghost.Rotation);
    protected override void ResetAnchor() => ResetRotation();

    protected override void Turn(BuildItemId kind)
    {
        buildTrigger.LastPhantom?.SetVisibleAdditional(false);
        BaseUIManager.Instance.rotateButtons.Active = false;
    }

    protected override void Start(BasePoolingBuilding piece)
    {
        if (piece is LiftBaseBuilding segment && piece.Object.Root.Get<LiftBaseBuilding>() is { } lift) segment.SetParentId(lift);
        piece.OnBuildHammer();
    }
}
