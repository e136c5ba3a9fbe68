namespace Quorin;

/// <summary>The water beside the raft, for a kayak.</summary>
public sealed class KaykBuildTriggerCollider : BaseBuildTriggerCollider
{
    protected override void ResetAnchor() => ResetRotation();
}
