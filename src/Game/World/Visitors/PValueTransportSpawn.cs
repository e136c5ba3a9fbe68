namespace Quorin.AI.Transport;

/// <summary>One kind of visitor and how often it comes.</summary>
public sealed class PValueTransportSpawn(TransportType type, Template template, int spawnRate)
{
    public readonly TransportType TransportType = type;

    /// <summary>Made anew when a room has taken its own copy with it.</summary>
    public readonly Template Template = template;
    public readonly int spawnRate = spawnRate;

    public BaseTransport? Transport;
}
