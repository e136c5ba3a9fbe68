namespace Quorin.Engine;

/// <summary>Parts of the game that the platform delivers later.</summary>
public interface IContentPacks
{
    bool IsAvailable { get; }
    IContentPack Request(string name);

    /// <summary>Asks the player to load over mobile data. Answers with an error, if any, and whether it was allowed.</summary>
    void ConfirmMobileData(Action<ContentPackError, bool> done);
}

public interface IContentPack
{
    bool IsDone { get; }
    bool WaitsForWifi { get; }
    float Progress { get; }
    ContentPackError Error { get; }

    /// <summary>Null when the pack holds no such asset.</summary>
    object? Load(string asset);
    void Cancel();
    void Unload();
}

public enum ContentPackError { None, Unavailable, Network, InsufficientStorage, Other }
