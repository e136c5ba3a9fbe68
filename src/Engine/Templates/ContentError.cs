namespace Quorin.Engine;

public enum ContentError
{
    None,
    Missing,

    /// <summary>The entry exists but is of another type than was asked for.</summary>
    WrongKind,

    /// <summary>Loading it threw; the next request tries again.</summary>
    Unreadable,
}
