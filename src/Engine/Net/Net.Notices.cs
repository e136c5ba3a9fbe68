namespace Quorin.Engine;

public static partial class Net
{
    /// <summary>Somebody, in whatever room, sent a short text to this user.</summary>
    public static event Action<NetNotice>? Notified;

    /// <summary>Reaches a user whose game runs and knows the region, which is this one unless it is named; for anybody else it is lost.</summary>
    public static bool Notify(string userId, string text, string region = "")
    {
        var carrier = isMailboxOpen ? mailbox : State >= NetState.Connected ? line : null;
        if (carrier is null || text.Length > NetRules.LongestNotice) return false;

        if (IsElsewhere(region)) errands.Add(new(region, Write, null));
        else
        {
            Write(message);
            carrier.Send(message);
        }
        return true;

        void Write(NetWriter notice)
        {
            notice.Begin(NetOp.Notify).Text(userId);
            notice.Text(text);
        }
    }
}

/// <summary>The service vouches for the sender.</summary>
public readonly record struct NetNotice(string SenderId, string Text);
