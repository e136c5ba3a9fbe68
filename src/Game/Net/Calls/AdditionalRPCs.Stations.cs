namespace Quorin;

// What stations hold and give. The master knows it.
public partial class AdditionalRPCs
{
    public void TellStation(BasePoolingBuilding station)
    {
        if (Net.IsMaster && station.isSpawned && station.WriteState() is { } state) View?.Call(nameof(RPC_TakeStation), NetTarget.Others, station.id, state);
    }

    [NetCall(From = NetSender.Master)]
    void RPC_TakeStation(int id, string state) => SaveLoadManager.Instance.GetBuildingWithID(id)?.ReadState(state);

    /// <summary>The player whose hub this is has taken it out of a station.</summary>
    public void Give(ItemType item, int condition, int count, string? data)
    {
        if (View is { Owner: { } owner } view) view.Call(nameof(RPC_Give), owner, item, condition, count, data ?? "");
    }

    [NetCall(From = NetSender.Master)]
    void RPC_Give(ItemType item, int condition, int count, string? data) => PlayerInventory.Local.GiveItemPlayer(item, count, condition, data ?? "");
}
