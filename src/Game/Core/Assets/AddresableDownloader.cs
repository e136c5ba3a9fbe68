using System.Collections;

namespace Quorin;

/// <summary>Loads from the content that came with the game.</summary>
public sealed class AddresableDownloader : Component, IDownloader
{
    readonly Dictionary<int, Handle> _runningTasks = [];

    sealed class Handle
    {
        public bool IsDone;
        public object? Result;
    }

    public IEnumerator Get<T>(DownloadableAsset<T> downloadableObj, Action<AssetDownloadResponse<T>>? onCompleted, Action<float>? onProgressChanged) where T : class
    {
        if (!_runningTasks.TryGetValue(downloadableObj.GetTaskId(), out var handle))
        {
            _runningTasks[downloadableObj.GetTaskId()] = handle = new();
            Content.Request<T>(downloadableObj.assetReference, (asset, _) => (handle.Result, handle.IsDone) = (asset, true));
        }
        while (!handle.IsDone)
        {
            onProgressChanged?.Invoke(0);
            yield return null;
        }
        onCompleted?.Invoke(new() { result = handle.Result as T });
    }

    public void FreeMemory()
    {
        StopAll();
        _runningTasks.Clear();
    }

    public void FreeMemoryIslandLoad<T>(DownloadableAsset<T> downloadableAsset) where T : class { }
}
