namespace Quorin.Engine;

/// <summary>Replaces a file so that whoever looks, even after a crash, finds the old content or the new one, whole.</summary>
static class AtomicFile
{
    public const string UnfinishedEnding = ".writing";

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

    public static void Replace(string path) => File.Move(path + UnfinishedEnding, path, overwrite: true);
}
