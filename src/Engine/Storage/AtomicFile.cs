namespace Quorin.Engine;

/// <summary>Replaces a file so that whoever looks, even after a crash, finds the old content or the new one, whole.</summary>
static class AtomicFile
{
    public const string UnfinishedEnding = ".writing";

    const int SharingViolationOnWindows = unchecked((int)0x80070020);

    /// <summary>What "would block" is called on Linux and on macOS.</summary>
    const int Linux = 11, Mac = 35;

    const int Tries = 20, MillisecondsBetween = 25;

    /// <summary>Ten seconds: what cannot be read passes for damaged, and whoever needs it begins anew.</summary>
    const int TriesToRead = 400;

    public static void Write(string path, ReadOnlySpan<byte> content)
    {
        Prepare(path, content);
        Replace(path);
    }

    /// <summary>Brings the new content to the disk, beside the old one.</summary>
    public static void Prepare(string path, ReadOnlySpan<byte> content)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        using var stream = new FileStream(path + UnfinishedEnding, FileMode.Create, FileAccess.Write, FileShare.None, bufferSize: 0);
        stream.Write(content);
        stream.Flush(flushToDisk: true);
    }

    public static void Replace(string path) => Patiently(() =>
    {
        File.Move(path + UnfinishedEnding, path, overwrite: true);
        return true;
    });

    public static void DeleteFolder(string path) => Patiently(() =>
    {
        Directory.Delete(path, recursive: true);
        return true;
    });

    public static byte[] Read(string path) => Patiently(() => File.ReadAllBytes(path), TriesToRead);
    public static string ReadText(string path) => Patiently(() => File.ReadAllText(path), TriesToRead);

    public static bool IsInUse(Exception problem) =>
        problem is IOException { HResult: SharingViolationOnWindows or Linux or Mac } || OperatingSystem.IsWindows() && problem is UnauthorizedAccessException;

    /// <summary>Virus scanners and copies to the cloud hold files for a moment. That must not pass for damage.</summary>
    static T Patiently<T>(Func<T> use, int tries = Tries)
    {
        for (var left = tries; ; left--)
        {
            try
            {
                return use();
            }
            catch (Exception problem) when (left > 1 && IsInUse(problem))
            {
                Thread.Sleep(MillisecondsBetween);
            }
        }
    }
}
