using System.Collections;

namespace Quorin;

/// <summary>Fetches packs through the platform the game was installed from. All assets of a pack share one download.</summary>
public sealed class PlayAssetDownloader : Component, IDownloader
{
    readonly Dictionary<string, IContentPack> _retrieveAssetPackRequests = [];

    public IEnumerator Get<T>(DownloadableAsset<T> downloadableObj, Action<AssetDownloadResponse<T>>? onCompleted, Action<float>? onProgressChanged) where T : class
    {
        var name = downloadableObj.bundleName;
        if (!_retrieveAssetPackRequests.TryGetValue(name, out var pack))
            _retrieveAssetPackRequests[name] = pack = Platform.ContentPacks.Request(name);

        var response = new AssetDownloadResponse<T>();
        while (!pack.IsDone)
        {
            if (pack.WaitsForWifi)
            {
                (ContentPackError Error, bool Allowed)? answer = null;
                Platform.ContentPacks.ConfirmMobileData((error, allowed) => answer = (error, allowed));
                yield return Wait.Until(() => answer is not null);
                if (answer is not (ContentPackError.None, true))
                {
                    response.code = GetError(answer!.Value.Error);
                    onCompleted?.Invoke(response);
                    yield break;
                }
                yield return Wait.While(() => pack.WaitsForWifi);
            }
            onProgressChanged?.Invoke(pack.Progress);
            yield return Wait.EndOfFrame;
        }

        if (pack.Error == ContentPackError.None) response.result = pack.Load(downloadableObj.assetName) as T;
        else response.code = GetError(pack.Error);
        onCompleted?.Invoke(response);
    }

    public static IslandLoadResultCode GetError(ContentPackError error) => error switch
    {
        ContentPackError.Unavailable => IslandLoadResultCode.BundleUnavailable,
        ContentPackError.Network => IslandLoadResultCode.NetworkError,
        ContentPackError.InsufficientStorage => IslandLoadResultCode.InsufficientStorage,
        _ => IslandLoadResultCode.UnknowError,
    };

    public void FreeMemory()
    {
        StopAll();
        foreach (var pack in _retrieveAssetPackRequests.Values)
        {
            pack.Cancel();
            if (pack.IsDone) pack.Unload();
        }
        _retrieveAssetPackRequests.Clear();
    }

    public void FreeMemoryIslandLoad<T>(DownloadableAsset<T> downloadableAsset) where T : class
    {
        if (_retrieveAssetPackRequests.Remove(downloadableAsset.bundleName, out var pack) && pack.IsDone) pack.Unload();
    }
}
