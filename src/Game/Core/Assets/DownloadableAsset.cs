namespace Quorin;

/// <summary>Where an asset that does not come with the game can be found. Records of one name share one request.</summary>
public class DownloadableAsset<T>(string assetReference, string bundleName, string assetName) where T : class
{
    /// <summary>The key of the content catalogue.</summary>
    public string assetReference { get; } = assetReference;

    /// <summary>The pack that holds it.</summary>
    public string bundleName { get; } = bundleName;
    public string assetName { get; } = assetName;

    public int GetTaskId() => assetName.GetHashCode(StringComparison.Ordinal);
}

public sealed class DownloableMaterial(string assetReference, string bundleName, string assetName)
    : DownloadableAsset<Material>(assetReference, bundleName, assetName);

public sealed class DownloableObject(string assetReference, string bundleName, string assetName)
    : DownloadableAsset<Template>(assetReference, bundleName, assetName);
