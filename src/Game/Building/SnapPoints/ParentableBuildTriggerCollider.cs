namespace Quorin;

/// <summary>A place for pieces that hang on a given part; build mode goes on at once.</summary>
public sealed class ParentableBuildTriggerCollider : BaseBuildTriggerCollider
{
    public SceneObject parentTransform = null!;

    public override void Attach(BasePoolingBuilding piece) => parentTransform = piece.Object;
    protected override bool LevelsRoot => true;
    protected override bool GivesExperience => false;
    protected override SceneObject ParentOf(BuildItemId kind) => parentTransform;
    protected override void Turn(BuildItemId kind) => BaseUIManager.Instance.rotateButtons.Active = false;
    protected override void Pose(SceneObject piece, SceneObject ghost, BuildItemId kind) => piece.SetPose(ghost.Position, ghost.Rotation);
    protected override void ResetAnchor() { }
    protected override void LeaveBuildMode(Player builder) => builder.Interactions.DeactivateBuildTriggers();
}
