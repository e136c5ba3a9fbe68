namespace Quorin.Engine;

/// <summary>What <see cref="Net.Raise"/> brings to every member.</summary>
public sealed record NetEvent(byte Code, object?[] Values, NetMember Sender, int Time);
