namespace Quorin.Engine;

public static partial class Net
{
    static readonly List<(byte Code, NetSender From, Action<NetEvent> Handler)> listeners = [];

    /// <summary>Reaches all members, this one included, when the service has passed it on.</summary>
    public static bool Raise(byte code, params object?[] values)
    {
        if (!InRoom) return false;
        Begin(NetOp.Raise).Byte(code);
        NetValues.WriteAll(message, NetValues.AsList(values));
        Send(message);
        return true;
    }

    /// <summary>Runs the handler for every event of that code which comes from whom it may: <see cref="NetSender.Master"/> or <see cref="NetSender.Anyone"/>.</summary>
    public static void Hear(byte code, NetSender from, Action<NetEvent> handler)
    {
        if (from is not (NetSender.Master or NetSender.Anyone)) throw new ArgumentException("an event has no owner", nameof(from));
        listeners.Add((code, from, handler));
    }

    public static void StopHearing(Action<NetEvent> handler) => listeners.RemoveAll(listener => listener.Handler == handler);

    static void TakeEvent(NetEvent said)
    {
        foreach (var (code, from, handler) in listeners.ToArray())
            if (code == said.Code && from.Allows(said.Sender))
                Guard(() => handler(said));
    }
}
