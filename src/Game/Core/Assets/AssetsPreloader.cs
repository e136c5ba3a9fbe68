using System.Collections;

namespace Quorin;

/// <summary>
/// Answers requests for assets that are loaded when needed. One request an asset; it asks a chain of sources, each several
/// times, and everybody who waits gets the same answer.
/// </summary>
public class AssetsPreloader : Singleton<AssetsPreloader>
{
    const int MAX_TRY_LOAD_ASSET = 5;

    public AssetAddressableRegistry AssetAddressableRegistry = AssetAddressableRegistry.Shared;

    readonly Dictionary<int, AssetDownloadRequest> _requests = [];
    readonly List<IDownloader> _downloaders = [];

    /// <summary>Everything that was asked for has been answered.</summary>
    public bool IsIdle => _requests.Values.All(static request => request.status == AssetDownloadStatus.Done);

    public void AddDownloaderService()
    {
        _downloaders.Clear();
        if (IsAvailablePlayAsset()) _downloaders.Add(Object.Add<PlayAssetDownloader>());
        _downloaders.Add(Object.Add<AddresableDownloader>());
    }

    public bool IsAvailablePlayAsset() => Platform.ContentPacks.IsAvailable;
    public bool HasNextDownloader(int currentDownloaderIndex) => currentDownloaderIndex < _downloaders.Count - 1;

    public DownloableMaterial? GetAssetLocation(string assetName) => AssetAddressableRegistry.materials.Find(record => record.assetName == assetName);

    public DownloableObject? GetAssetLocationGO(string assetReference) =>
        AssetAddressableRegistry.objectTemplates.Concat(AssetAddressableRegistry.customizationObjects)
            .FirstOrDefault(record => record.assetReference == assetReference);

    public void GetMaterial(string findingAssetName, Action<AssetDownloadResponse<Material>>? completed) => GetAssetProxy(
        GetAssetLocation(findingAssetName) ?? throw new ArgumentException($"Not found materials with asset name : {findingAssetName}"), null, completed);

    public void GetGameTemplate(string assetReference, Action<AssetDownloadResponse<Template>>? completed, Action<float>? progressDownload = null) => GetAssetProxy(
        GetAssetLocationGO(assetReference) ?? throw new ArgumentException($"Not found gameobject with asset name : {assetReference}"), progressDownload, completed);

    /// <summary>Asks for the island of the present travel.</summary>
    public void GetIslandTemplate(Action<float>? progressChanged, Action<AssetDownloadResponse<Template>>? completeAction)
    {
        var island = IslandManager.Instance.GetAssetReferenceIsland(IslandManager.Instance.loadedIslandType);
        if (island is null || GetAssetLocationGO(island.sceneReference) is not { } record)
        {
            completeAction?.Invoke(new() { code = IslandLoadResultCode.UnknowError });
            return;
        }
        GetAssetProxy(record, progressChanged, response =>
        {
            completeAction?.Invoke(response);
            if (response.code == IslandLoadResultCode.NoError) return;

            _requests[record.GetTaskId()].ClearInvokeList();
            foreach (var downloader in _downloaders) downloader.FreeMemoryIslandLoad(record);
        });
    }

    public IEnumerator PreloadSurvivalMaterials()
    {
        foreach (var record in AssetAddressableRegistry.materials) GetAssetProxy(record, null, null);
        foreach (var record in AssetAddressableRegistry.customizationObjects) GetAssetProxy(record, null, null);
        yield return Wait.Until(() => IsIdle);
    }

    /// <summary>Whoever still waits is never answered: the scene that asked is going.</summary>
    public void FreeMemory()
    {
        StopAll();
        foreach (var downloader in _downloaders) downloader.FreeMemory();
        _requests.Clear();
        // Behind the loading screen nobody feels it, and the next scene finds the room of the last one free.
        GC.Collect(GC.MaxGeneration, GCCollectionMode.Aggressive);
    }

    void GetAssetProxy<T>(DownloadableAsset<T> assetLocation, Action<float>? progressChanged, Action<AssetDownloadResponse<T>>? completeAction) where T : class
    {
        var key = assetLocation.GetTaskId();
        if (_requests.TryGetValue(key, out var known))
        {
            if (known is AssetDownloadRequest<T> same) Join(same, completeAction);
            return;
        }

        var request = new AssetDownloadRequest<T>();
        Join(request, completeAction);
        _requests[key] = request;
        Run(GetAsset(request, assetLocation, progressChanged, response =>
        {
            request.result = response.result;
            foreach (var waiting in request.action.ToArray()) waiting(response);
        }));
    }

    static void Join<T>(AssetDownloadRequest<T> request, Action<AssetDownloadResponse<T>>? completeAction) where T : class
    {
        if (completeAction is null) return;
        if (request.status == AssetDownloadStatus.Done) completeAction(new() { code = request.code, result = request.result });
        else request.action.Add(completeAction);
    }

    IEnumerator GetAsset<T>(
        AssetDownloadRequest<T> request, DownloadableAsset<T> assetLocation, Action<float>? progressChanged, Action<AssetDownloadResponse<T>> completeAction)
        where T : class
    {
        var response = new AssetDownloadResponse<T>();
        for (int index = 0, tries = 1; response.result is null; tries++)
        {
            if (tries > MAX_TRY_LOAD_ASSET)
            {
                if (!HasNextDownloader(index))
                {
                    request.code = IslandLoadResultCode.UnknowError;
                    break;
                }
                (index, tries) = (index + 1, 0);
            }

            request.status = AssetDownloadStatus.Downloading;
            yield return _downloaders[index].Get(assetLocation, answer => response = answer, progressChanged);
            if (response.code == IslandLoadResultCode.NoError || LobbyController.Instance?.HasInternet() != false) continue;

            request.code = IslandLoadResultCode.NetworkError;
            break;
        }
        request.status = AssetDownloadStatus.Done;
        completeAction(response);
    }
}
