using LiteNetLib;

namespace Quorin.RoomServer;

/// <summary>Keeps the network package from writing to the console. What matters comes as exceptions and events.</summary>
sealed class QuietNetwork : INetLogger
{
    public void WriteNet(NetLogLevel level, string str, params object[] args) { }
}
