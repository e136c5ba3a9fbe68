namespace Quorin;

public partial class AdditionalRPCs
{
    /// <summary>Asks the master to let the trader leave.</summary>
    public void SayGoodbayTradeRaft() => View?.Call(nameof(RPC_SayGoodbayTradeRaft), NetTarget.Master);

    [NetCall(From = NetSender.Owner)]
    void RPC_SayGoodbayTradeRaft() => TransportManager.Instance?.LetTraderLeave();
}
