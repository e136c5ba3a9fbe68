namespace Quorin;

/// <summary>A place on a raft that lies level while one builds there. Each new ghost begins unturned.</summary>
public abstract class LevelBuildTriggerCollider : BaseBuildTriggerCollider
{
    protected override bool LevelsRoot => true;
    protected override void ResetAnchor() => ResetRotation();
}

/// <summary>The top of a piece of furniture.</summary>
public sealed class CommodeBuildTriggerCollider : LevelBuildTriggerCollider;

/// <summary>A deck, for what lies flat on it.</summary>
public sealed class FloorCarpetBuildTriggerCollider : LevelBuildTriggerCollider;
