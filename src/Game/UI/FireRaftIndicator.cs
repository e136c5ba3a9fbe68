namespace Quorin.UI;

/// <summary>Warns of fire on the raft.</summary>
public partial class FireRaftIndicator : Component
{
    public FireRaftStage currentMostStage;

    public void OnSpawnedNewFire(FireRaftStage stage)
    {
        if (stage > currentMostStage) currentMostStage = stage;
    }
}
