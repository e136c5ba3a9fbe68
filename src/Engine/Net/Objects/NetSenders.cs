namespace Quorin.Engine;

static class NetSenders
{
    /// <summary>An event comes through no view, so it has no owner.</summary>
    public static bool Allows(this NetSender rule, NetMember sender, NetView? view = null)
    {
        var (isOwner, isMaster) = (view is not null && view.Owner == sender, sender == Net.Master);
        return rule switch
        {
            NetSender.Owner => isOwner,
            NetSender.Master => isMaster,
            NetSender.OwnerOrMaster => isOwner || isMaster,
            NetSender.ThroughMaster => Net.IsMaster ? isOwner : isMaster,
            NetSender.Anyone => true,
            _ => false,
        };
    }
}
