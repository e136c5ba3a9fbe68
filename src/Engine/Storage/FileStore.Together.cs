using System.Collections.Concurrent;

namespace Quorin.Engine;

// Files that only make sense together. All new contents are brought to the disk beside the old ones; then a list of them is
// written, and from that moment they count, even if the program ends before the last of them is in its place.
public sealed partial class FileStore
{
    const string ListName = "unfinished.save";

    /// <summary>In the place of a text, and no text by itself: the file goes, in the same moment in which the others change.</summary>
    public const string Gone = "\0";

    static ReadOnlySpan<byte> GoneMark => "\0"u8;

    readonly Lock together = new();

    /// <summary>What a full disk did not take, by path. Until it does, or the program ends, this is what the files hold.</summary>
    readonly ConcurrentDictionary<string, (string Key, string Text)> unwritten = [];

    string ListPath => Path.Combine(root, ListName);

    /// <summary>Changes all files or, when one of them cannot be written, none. This store reads the new contents in either case.</summary>
    public void SaveTogether(IReadOnlyCollection<(string Key, string Text)> files)
    {
        if (files.Count == 0) return;

        lock (together)
        {
            files = WithUnwritten(files);
            try
            {
                WriteTogether(files);
            }
            catch
            {
                foreach (var file in files) unwritten[Locate(file.Key).Path] = file;
                throw;
            }
        }
    }

    /// <summary>A small purse may find room where the world with what it paid for did not. It waits for the others.</summary>
    IReadOnlyCollection<(string Key, string Text)> WithUnwritten(IReadOnlyCollection<(string Key, string Text)> files)
    {
        var paths = files.Select(file => Locate(file.Key).Path).ToHashSet();
        return paths.Overlaps(unwritten.Keys) ? [.. files, .. unwritten.Where(old => !paths.Contains(old.Key)).Select(static old => old.Value)] : files;
    }

    void WriteTogether(IReadOnlyCollection<(string Key, string Text)> files)
    {
        FinishTogether();
        var prepared = new List<(string Path, Action Replace)>();
        try
        {
            foreach (var (key, text) in files)
            {
                var path = Locate(key).Path;
                if (Directory.Exists(path)) throw new IOException($"A folder stands where \"{path}\" should be written");
                // Listed first, so that what was begun is cleared away too.
                prepared.Add((path, static () => { }));
                prepared[^1] = (path, text == Gone ? PrepareEnd(path) : Prepare(path, text, FileKey.Parse(key).Encrypt));
            }
            AtomicFile.Write(ListPath, StrictUtf8.GetBytes(Json.Write(prepared.Select(file => Path.GetRelativePath(root, file.Path)))));
        }
        catch
        {
            foreach (var (path, _) in prepared) ClearAway(path + AtomicFile.UnfinishedEnding);
            throw;
        }
        foreach (var (_, replace) in prepared) replace();
        File.Delete(ListPath);
    }

    /// <summary>Puts in place what an interrupted change had already decided.</summary>
    void FinishTogether()
    {
        if (!File.Exists(ListPath)) return;

        foreach (var path in Listed())
        {
            if (!File.Exists(path + AtomicFile.UnfinishedEnding)) continue;

            if (AtomicFile.Read(path + AtomicFile.UnfinishedEnding).AsSpan().SequenceEqual(GoneMark))
            {
                End(path);
                continue;
            }
            AtomicFile.Replace(path);
            File.Delete(path + TwinEnding);
            Forget(path);
        }
        File.Delete(ListPath);
    }

    /// <summary>Its end stands beside a file that is to go, as new contents do beside others.</summary>
    Action PrepareEnd(string path)
    {
        AtomicFile.Prepare(path, GoneMark);
        return () => End(path);
    }

    void End(string path)
    {
        DeleteFile(path);
        File.Delete(path + AtomicFile.UnfinishedEnding);
    }

    /// <summary>A list that makes no sense must not keep all later saves from the disk.</summary>
    string[] Listed()
    {
        try
        {
            return [.. (Json.Read<string[]>(AtomicFile.Read(ListPath)) ?? []).Select(name => Locate(name).Path)];
        }
        catch (Exception damaged) when (damaged is Newtonsoft.Json.JsonException or ArgumentException)
        {
            Log.Exception(damaged, ListName);
            return [];
        }
    }

    static void ClearAway(string path)
    {
        try
        {
            File.Delete(path);
        }
        catch (Exception problem) when (problem is IOException or UnauthorizedAccessException)
        {
            // It is never read, and the next save writes over it.
        }
    }
}
