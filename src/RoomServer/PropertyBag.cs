namespace Quorin.RoomServer;

static class PropertyBag
{
    /// <summary>An empty value removes its key.</summary>
    public static void Merge(this Dictionary<string, byte[]> properties, Dictionary<string, byte[]> changes)
    {
        foreach (var (key, value) in changes)
            if (value.Length == 0) properties.Remove(key);
            else properties[key] = value;
    }

    public static int Size(this Dictionary<string, byte[]> properties) =>
        properties.Sum(property => property.Key.Length + property.Value.Length);

    public static bool Contains(this Dictionary<string, byte[]> properties, Dictionary<string, byte[]> wanted) =>
        wanted.All(want => properties.TryGetValue(want.Key, out var value) && value.AsSpan().SequenceEqual(want.Value));
}
