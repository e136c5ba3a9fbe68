namespace Quorin.Engine;

/// <summary>Who really sent a call or an update, when by <see cref="Net.ServerTime"/>, and through which view. A handler may keep it.</summary>
public sealed record NetInfo(NetMember Sender, int Time, NetView View);
