namespace Quorin;

// Snap points that differ from the common one in single steps.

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

/// <summary>The water beside the raft, for a kayak.</summary>
public sealed class KaykBuildTriggerCollider : BaseBuildTriggerCollider
{
    protected override void ResetAnchor() => ResetRotation();
}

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

/// <summary>The top of a stove, for a longer chimney.</summary>
public sealed class KaminExpandTriggerCollider : LiftExpandTriggerCollider
{
    protected override bool LevelsRoot => true;

    protected override void Start(BasePoolingBuilding piece)
    {
        if (piece is KaminExpandBaseBuilding chimney && piece.Object.InParents<KaminBaseBuilding>() is { } stove) chimney.OnBuildHammer(stove);
        else piece.OnBuildHammer();
    }
}

/// <summary>The place of a Christmas tree. It comes out of the bag and costs nothing more.</summary>
public sealed class ChristmasTreeBuildTriggerCollider : BaseBuildTriggerCollider
{
    protected override bool LevelsRoot => true;
    protected override void ResetAnchor() => ResetRotation();
    protected override void Charge(Player builder, BuildItemId kind) => BaseUIManager.Instance.BottomPanelWindow.UpdateViewAllSlots();

    protected override void Pose(SceneObject piece, SceneObject ghost, BuildItemId kind) =>
        piece.SetPose(ghost.Position, Rotations.FromAngles(PhantomManager.defaultFloorRotation));

    protected override void Reward(Player builder, BuildItemId kind)
    {
        builder.BuildController.OnBuildItem(claimItem: true);
        builder.Interactions.BuildUIOff();
        ChristmasManager.Instance.OnBuildChristmasTree();
    }
}
