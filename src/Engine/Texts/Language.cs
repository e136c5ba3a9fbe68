namespace Quorin.Engine;

public sealed record Language(string Code, string Name, string NativeName, bool RightToLeft = false)
{
    /// <summary>The pseudo-language whose texts are their own keys.</summary>
    public static readonly Language Keys = new("system-id", "Keys", "Keys");
}
