namespace Quorin.Engine;

/// <summary>What an update means, which decides when it is sent.</summary>
public enum NetStreamKind
{
    /// <summary>How things stand: sent when it differs from the last update, and to every newcomer.</summary>
    State,

    /// <summary>What has happened: every update is sent once, equal ones too. Newcomers get none of the past.</summary>
    Changes,
}

/// <summary>A component whose values follow those of its owner, ten times a second.</summary>
public interface INetStreamed
{
    NetStreamKind StreamKind { get; }

    /// <summary>Writes on the owner's copy and reads, in the same order, on all others.</summary>
    void SerializeNetView(NetStream stream);
}
