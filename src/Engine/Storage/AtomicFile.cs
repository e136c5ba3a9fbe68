namespace Quorin.Engine;

/// <summary>Replaces a file so that whoever looks, even after a crash, finds the old content or the new one, whole.</summary>
static class AtomicFile
{
    public const string UnfinishedEnding = ".writing";

    public static void Write(string path, ReadOnlySpan<byte> content)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        var unfinished = path + UnfinishedEnding;
        using (var stream = new FileStream(unfinished, FileMode.Create, FileAccess.Write, FileShare.None, bufferSize: 0))
        {
            stream.Write(content);
            stream.Flush(flushToDisk: true);
        }
        File.Move(unfinished, path, overwrite: true);
    }
}
