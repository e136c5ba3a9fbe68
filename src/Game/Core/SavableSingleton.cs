namespace Quorin;

/// <summary>A service that owns a file. Each sets <see cref="initialized"/> when it has loaded it.</summary>
public abstract class SavableSingleton<T> : Singleton<T>, ISavable where T : SavableSingleton<T>
{
    public bool encryptData;
    public bool initialized;

    public void Save() => SaveInternal(false);
    public void SaveSafe() => SaveInternal(true);
    public virtual void Load() { }

    protected virtual void SaveInternal(bool useTempFile) { }

    /// <summary>The store replaces a file in one step, so a safe write needs no second file of ours.</summary>
    protected void WriteFile(bool useTempFile, string data, string saveFile)
    {
        SavableHelper.AddEncryptTagIfSupported(ref saveFile, encryptData);
        Storage.Files.Save(saveFile, data);
    }
}
