namespace Quorin;

// Pieces of the raft that change or go.
public partial class AdditionalRPCs
{
    public void UpdateBuilding(BasePoolingBuilding building, object[] data) =>
        View?.Call(nameof(RPC_UpdateBuilding), NetTarget.Others, building.id, data);

    public void RepaintBuilding(BasePoolingBuilding? building, Colour colour)
    {
        if (building.IsAlive() && building.repaintComponent.IsAlive()) UpdateBuilding(building, [colour.R, colour.G, colour.B, colour.A]);
    }

    public void SendRemoveBuildable(int baseBuildingId, bool returnResources)
    {
        View?.Call(nameof(RPC_OnRemoveBuildable), NetTarget.Others, baseBuildingId);
        Remove(baseBuildingId, returnResources);
    }

    [NetCall]
    void RPC_UpdateBuilding(int buildingId, object[] data)
    {
        if (BasePoolingBuilding.Cache.Find(piece => piece.isSpawned && piece.id == buildingId) is not { } building) return;

        if (data is [float r, float g, float b, float a] && building.repaintComponent.OrNull() is { } paint) paint.Repaint(new(r, g, b, a));
        else building.RPC_Update(data);
    }

    [NetCall]
    void RPC_OnRemoveBuildable(int baseBuildingId, NetInfo info)
    {
        if (Player.Instance.OrNull()?.AdditionalRPCs is { AllDataHaveBeenReceived: true }) Remove(baseBuildingId, returnResources: false);
        else RPCOrder.AddRPC(this, nameof(RPC_OnRemoveBuildable), [baseBuildingId, info], info.Time);
    }

    static void Remove(int baseBuildingId, bool returnResources)
    {
        if (SaveLoadManager.Instance.GetBuildingWithID(baseBuildingId) is { } piece) SaveLoadManager.Instance.OnRemoveBuildable(piece, returnResources);
    }
}
