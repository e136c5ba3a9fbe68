namespace Quorin.Engine;

/// <summary>Parts of the game that the platform delivers later.</summary>
public interface IContentPacks
{
    bool IsAvailable { get; }
    IContentPack Request(string name);

    /// <summary>Asks the player to load over mobile data. Answers with an error, if any, and whether it was allowed.</summary>
    void ConfirmMobileData(Action<ContentPackError, bool> done);
}

public enum ContentPackError { None, Unavailable, Network, InsufficientStorage, Other }
