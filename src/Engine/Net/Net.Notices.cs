namespace Quorin.Engine;

public static partial class Net
{
    /// <summary>Somebody, in whatever room, sent a short text to this user.</summary>
    public static event Action<NetNotice>? Notified;

    /// <summary>Reaches a user whose game runs and knows the same region; for anybody else it is lost.</summary>
    public static bool Notify(string userId, string text)
    {
        var carrier = isMailboxOpen ? mailbox : State >= NetState.Connected ? line : null;
        if (carrier is null || text.Length > NetRules.LongestNotice) return false;

        Begin(NetOp.Notify).Text(userId);
        message.Text(text);
        carrier.Send(message);
        return true;
    }
}

/// <summary>The service vouches for the sender.</summary>
public readonly record struct NetNotice(string SenderId, string Text);
