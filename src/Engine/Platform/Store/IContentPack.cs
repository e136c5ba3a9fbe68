namespace Quorin.Engine;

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
