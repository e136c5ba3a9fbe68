namespace Quorin;

/// <summary>A service that owns a file. Each sets <see cref="initialized"/> when it has loaded it.</summary>
public abstract class SavableSingleton<T> : Singleton<T>, ISavable where T : SavableSingleton<T>
{
    public bool encryptData;
    public bool initialized;

    // A full disk must not keep the player from pausing, buying or leaving.
    /// <returns>Whether the file now holds everything.</returns>
    public bool Save() => z_SaveStore.Attempt(() => SaveInternal(false));
    public bool SaveSafe() => z_SaveStore.Attempt(() => SaveInternal(true));
    public virtual void Load() { }

    protected virtual void SaveInternal(bool useTempFile) { }

    /// <summary>The store replaces a file in one step, so a safe write needs no second file of ours.</summary>
    protected void WriteFile(bool useTempFile, string data, string saveFile)
    {
        var key = SavableHelper.KeyOf(saveFile, encryptData);
        Storage.Files.Save(key, data);
        GameServicesManager.Instance?.SaveCloud(key, data);
    }

    /// <summary>A new record when there is no file or it cannot be read; the store keeps a damaged one aside.</summary>
    protected static TRecord ReadFile<TRecord>(string saveFile) where TRecord : class, new() => z_SaveStore.TryLoad<TRecord>(saveFile) ?? new();
}
