namespace Quorin;

// Two may empty the same thing in one moment, each on his own machine. What was in it stays with the one who came aboard first.
public partial class AdditionalRPCs
{
    /// <summary>Seconds in which somebody else's claim may still be on its way.</summary>
    const float LongestWay = 10;

    (string What, SlotModel_t[] Gain, float At)? lastClaim;

    public void Claim(string what, IEnumerable<SlotModel_t> gain)
    {
        Remember(what, gain);
        View?.Call(nameof(RPC_Claim), NetTarget.Others, what);
    }

    [NetCall(From = NetSender.Owner)]
    void RPC_Claim(string what, NetInfo info) => Player.Instance?.AdditionalRPCs.OrNull()?.YieldTo(info.Sender, what);

    void Remember(string what, IEnumerable<SlotModel_t> gain) => lastClaim = (what, [.. gain], Time.Now);

    void YieldTo(NetMember other, string what)
    {
        if (lastClaim is not { } claim || claim.What != what || other.Number > Net.Me.Number || Time.Now - claim.At > LongestWay) return;

        lastClaim = null;
        PlayerInventory.Local.RemoveItems([.. claim.Gain.Select(static slot => slot.propID)], [.. claim.Gain.Select(static slot => slot.quantity)]);
    }
}
