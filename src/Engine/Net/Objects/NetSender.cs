namespace Quorin.Engine;

/// <summary>Who may send something. The master owns the objects of the scene and of the room.</summary>
public enum NetSender
{
    /// <summary>The owner of the view that the call came through.</summary>
    Owner,

    /// <summary>The member who keeps the world.</summary>
    Master,

    OwnerOrMaster,

    /// <summary>On the master's machine the owner, on all others the master.</summary>
    ThroughMaster,

    /// <summary>Every member of the room.</summary>
    Anyone,
}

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
