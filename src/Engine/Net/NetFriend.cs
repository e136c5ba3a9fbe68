namespace Quorin.Engine;

/// <summary>Where a searched user is. The room's name is empty outside rooms.</summary>
public sealed record NetFriend(string UserId, bool Online, string Room);
