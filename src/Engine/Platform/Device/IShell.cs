namespace Quorin.Engine;

/// <summary>The desktop around the game.</summary>
public interface IShell
{
    /// <summary>Opens a web or mail address in the player's program for it. False for anything else.</summary>
    bool Open(string address);

    void Share(string text);

    /// <summary>The link the program was started with; empty without one.</summary>
    string StartLink { get; }

    /// <summary>A link was opened while the game runs.</summary>
    event Action<string>? LinkOpened;

    void OpenLink(string link);
}
