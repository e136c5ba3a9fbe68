namespace Quorin;

/// <summary>How much each member may have done for him: a good deal at once, and evenly after that. A new line or player object changes nothing about it.</summary>
public sealed class MemberPace(float perSecond, float most)
{
    readonly Dictionary<string, (float Left, float Since)> users = [];

    public bool TryTake(NetMember member)
    {
        if (LeftFor(member) < 1) return false;

        Grant(member, 1);
        return true;
    }

    /// <summary>As much of it as he has left.</summary>
    public float Grant(NetMember member, float wanted)
    {
        var left = LeftFor(member);
        var granted = MathF.Min(wanted, left);
        users[member.UserId] = (left - granted, Time.RealNow);
        return granted;
    }

    /// <summary>The clock begins anew with the program's next start.</summary>
    float LeftFor(NetMember member) =>
        users.TryGetValue(member.UserId, out var known) && Time.RealNow >= known.Since
            ? MathF.Min(most, known.Left + (Time.RealNow - known.Since) * perSecond)
            : most;
}
