namespace Quorin;

/// <summary>The end of a download. Without a result it failed, whatever the code says.</summary>
public sealed class AssetDownloadResponse<T> where T : class
{
    public IslandLoadResultCode code;
    public T? result;
}
