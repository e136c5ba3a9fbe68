namespace Quorin;

/// <summary>A list in a file of its own; an empty one has none.</summary>
public static class StoredList
{
    /// <summary>Empty when there is no file, or one that cannot be read: that one is kept aside.</summary>
    public static List<T> Load<T>(string key) where T : class => [.. (z_SaveStore.TryLoad<List<T?>>(key) ?? []).OfType<T>()];

    public static void Save<T>(string key, List<T> records) => z_SaveStore.Attempt(() =>
    {
        if (records.Count == 0 && !z_SaveStore.Exists(key)) return;

        // Also before it goes: a damaged file is kept aside when it is written over, not when it is deleted.
        z_SaveStore.Save(records, key);
        if (records.Count == 0) z_SaveStore.DeleteFile(key);
    });
}
