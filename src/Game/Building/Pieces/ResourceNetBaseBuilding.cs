namespace Quorin;

/// <summary>Hangs at the raft's edge and holds what drifts into it. The catch is not saved.</summary>
public sealed class ResourceNetBaseBuilding : SavedBuilding<SBINet>
{
    [Wired] public ResourceNet ResourceNet = null!;

    public override void OnDeactivated()
    {
        base.OnDeactivated();
        ResourceNet.Reset();
    }

    public override void OnTravelIsland()
    {
        base.OnTravelIsland();
        ResourceNet.Reset();
    }
}
