namespace Quorin.Engine;

/// <summary>Keeps a second game out of a data folder: each would write over what the other has saved. It ends with the program, however that ends.</summary>
public sealed class FolderLock : IDisposable
{
    const int SharingViolationOnWindows = unchecked((int)0x80070020);

    /// <summary>What "would block" is called on Linux and on macOS.</summary>
    const int Linux = 11, Mac = 35;

    readonly FileStream file;

    FolderLock(FileStream file) => this.file = file;

    /// <summary>Null when another game uses the folder.</summary>
    public static FolderLock? TryTake(string folder)
    {
        Directory.CreateDirectory(folder);
        try
        {
            return new(new FileStream(Path.Combine(folder, "game.lock"), FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None));
        }
        catch (IOException problem) when (problem.HResult is SharingViolationOnWindows or Linux or Mac)
        {
            return null;
        }
    }

    public void Dispose() => file.Dispose();
}
