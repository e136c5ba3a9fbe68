namespace Quorin;

public partial class AdditionalRPCs
{
    /// <summary>Asks the master to let the trader leave.</summary>
    public void SayGoodbayTradeRaft() => View?.Call(nameof(RPC_SayGoodbayTradeRaft), NetTarget.Master);

    [NetCall]
    void RPC_SayGoodbayTradeRaft(NetInfo info)
    {
        if (info.Sender == info.View.Owner) TransportManager.Instance.OrNull()?.LetTraderLeave();
    }
}
