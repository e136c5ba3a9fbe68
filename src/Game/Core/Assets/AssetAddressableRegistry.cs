namespace Quorin;

/// <summary>Every asset that is loaded when it is needed. Materials and clothes are loaded before each raft.</summary>
public sealed class AssetAddressableRegistry
{
    public static AssetAddressableRegistry Shared { get; } = new();

    public List<DownloableMaterial> materials = [];
    public List<DownloableObject> objectTemplates = [];
    public List<DownloableObject> customizationObjects = [];
}
