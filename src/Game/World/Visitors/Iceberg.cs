namespace Quorin.AI.Transport;

/// <summary>Drifts past at Christmas. Nobody on it answers a signal.</summary>
public sealed class Iceberg : PassingShip;
