namespace Quorin.AI.Transport;

/// <summary>The hatch through which the crate falls.</summary>
public sealed class AirplaneDropSpawner : Component
{
    public float distanceFromRaftCargo = 15;

    public void SpawnDrop() => TransportDropPickable.Create(VisitorTemplates.AirplaneDrop, Object.Position)
        ?.Spawn(RaftManager.Instance.GetCenterRaftFlowSide() + Vector3.UnitX * distanceFromRaftCargo);
}
