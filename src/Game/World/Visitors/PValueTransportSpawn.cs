namespace Quorin.AI.Transport;

/// <summary>One kind of visitor and how often it comes.</summary>
public sealed class PValueTransportSpawn(TransportType type, Template template, int spawnRate)
{
    public readonly TransportType TransportType = type;

    public readonly Template Template = template;
    public readonly int spawnRate = spawnRate;

    public BaseTransport? Transport;

    /// <summary>Rests while those of a room are there.</summary>
    public BaseTransport? Own;
}
