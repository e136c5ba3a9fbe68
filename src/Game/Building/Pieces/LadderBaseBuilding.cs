namespace Quorin;

public sealed class LadderBaseBuilding : SavedBuilding<SBILadder>
{
    [Wired] public ClimbingTrigger climbingTrigger = null!;
}
