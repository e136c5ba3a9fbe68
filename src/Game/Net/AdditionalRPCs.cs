using System.Text;

namespace Quorin;

/// <summary>What a player's actions tell the others. Alone, only their local part happens.</summary>
public partial class AdditionalRPCs : Component
{
    /// <summary>World and player have come from the master.</summary>
    public bool AllDataHaveBeenReceived => Net.HasAuthority || LobbyController.IsPvPRoom;

    NetView? View => Get<NetView>();

    public static byte[] EncodeStr(string text) => Encoding.UTF8.GetBytes(text);
    public static string DecodeStr(byte[] bytes) => Encoding.UTF8.GetString(bytes);

    public void UpdateBuilding(BasePoolingBuilding building, object[] data) =>
        View?.Call("RPC_UpdateBuilding", NetTarget.Others, building.id, data);

    public void RepaintBuilding(BasePoolingBuilding? building, Colour colour)
    {
        if (building.IsAlive() && building.repaintComponent.IsAlive()) UpdateBuilding(building, [colour.R, colour.G, colour.B, colour.A]);
    }

    public void SendRemoveBuildable(int baseBuildingId, bool returnResources)
    {
        View?.Call("RPC_OnRemoveBuildable", NetTarget.Others, baseBuildingId);
        if (SaveLoadManager.Instance.GetBuildingWithID(baseBuildingId) is { } piece)
            SaveLoadManager.Instance.OnRemoveBuildable(piece, returnResources);
    }

    [NetCall]
    public void RPC_TryTravelIsland(IslandRouteListData data, int generateSeed, int traveledKayakId)
    {
        IslandManager.GenerateSeed = generateSeed;
        if (View is { IsMine: true } view) view.Call(nameof(RPC_TryTravelIsland), NetTarget.Others, data, generateSeed, traveledKayakId);
        IslandManager.Instance.TryTravelIsland(data, false, traveledKayakId);
    }

    [NetCall]
    public void RPC_TryTravelRaft()
    {
        if (View is { IsMine: true } view) view.Call(nameof(RPC_TryTravelRaft), NetTarget.Others);
        IslandManager.Instance.TryTravelRaft(false);
    }

    public void RequestIslandObjectsData() => View?.Call("RPC_SendIslandObjectsData", NetTarget.Master);

    /// <summary>Asks the master for the world and for this player's own things.</summary>
    public void RequestSaveData(bool wait) => View?.Call("RPC_RequestSaveData", NetTarget.Master, Player.Instance.GetPlayerSaveName());

    [NetCall]
    void RPC_SetSexPlayerType(SexPlayerType type)
    {
        if (Enum.IsDefined(type)) Get<Player>()?.SetSexPlayerType(type);
    }
}
