namespace Quorin;

/// <summary>A place for what hangs on the piece without being turned; build mode goes on at once.</summary>
public sealed class ParentableBuildTriggerCollider : BaseBuildTriggerCollider
{
    protected override bool LevelsRoot => true;
    protected override bool GivesExperience => false;
    protected override void Turn(BuildItemId kind) => BaseUIManager.Instance.rotateButtons.Active = false;
    protected override void ResetAnchor() { }
    protected override void LeaveBuildMode(Player builder) => builder.Interactions.DeactivateBuildTriggers();
}
