namespace Quorin;

/// <summary>A place for kinds that look different on each carrier.</summary>
public abstract class FittedBuildTriggerCollider : BaseBuildTriggerCollider
{
    public BaseBuilding _baseBuilding = null!;

    public override void Attach(BasePoolingBuilding piece) => _baseBuilding = piece;
    protected override void Dress(PhantomScript ghost) => ghost.Wear(BuildingDesigns.Of(ghost.itemId).LookOn(_baseBuilding.buildItemId));
    protected override bool LevelsRoot => true;
    protected override void ResetAnchor() { }
    protected override SceneObject Spawn(BuildItemId kind) => EntitiesManager.Instance.CreateTemplateObject(kind, _baseBuilding.buildItemId);
    protected override void Pose(SceneObject piece, SceneObject ghost, BuildItemId kind) => piece.SetPose(ghost.Position, ghost.Rotation);
}

public sealed class WindowFrameBuildTriggerCollider : FittedBuildTriggerCollider;
public sealed class RailsBuildTriggerCollider : FittedBuildTriggerCollider;
