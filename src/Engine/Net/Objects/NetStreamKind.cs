namespace Quorin.Engine;

/// <summary>What an update means, which decides when it is sent.</summary>
public enum NetStreamKind
{
    /// <summary>How things stand: sent when it differs from the last update, and to every newcomer.</summary>
    State,

    /// <summary>What has happened: every update is sent once, equal ones too. Newcomers get none of the past.</summary>
    Changes,
}
