namespace Quorin.AI.Transport;

/// <summary>Who may pass by.</summary>
public enum TransportType { None, Airplane, Trauler, TradeRaft, Iceberg }
