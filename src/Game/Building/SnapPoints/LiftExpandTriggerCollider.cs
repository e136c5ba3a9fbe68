namespace Quorin;

/// <summary>The top of a lift, for its next storey.</summary>
public class LiftExpandTriggerCollider : BaseBuildTriggerCollider
{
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
