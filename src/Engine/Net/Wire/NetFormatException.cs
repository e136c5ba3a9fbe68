namespace Quorin.Engine;

/// <summary>What arrived is not what was expected. It costs the message or section at hand, never the client.</summary>
public sealed class NetFormatException(string message) : Exception(message);
