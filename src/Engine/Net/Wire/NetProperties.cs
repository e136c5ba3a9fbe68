namespace Quorin.Engine;

/// <summary>Custom properties of rooms and members. The value null removes a key.</summary>
static class NetProperties
{
    public static Dictionary<string, byte[]> Pack(IReadOnlyDictionary<string, object?>? properties)
    {
        var packed = new Dictionary<string, byte[]>();
        if (properties is null) return packed;
        var writer = new NetWriter();
        foreach (var (key, value) in properties)
        {
            writer.Clear();
            if (value is not null) NetValues.Write(writer, value);
            packed[key] = writer.Written.ToArray();
        }
        return packed;
    }

    /// <summary>A value that cannot be read is left out; the others still count.</summary>
    public static Dictionary<string, object?> Unpack(Dictionary<string, byte[]> packed)
    {
        var properties = new Dictionary<string, object?>();
        foreach (var (key, bytes) in packed)
            try
            {
                properties[key] = bytes.Length == 0 ? null : NetValues.Read(new NetReader(bytes));
            }
            catch (NetFormatException error)
            {
                Log.Warning($"Property \"{key}\" is dropped: {error.Message}");
            }
        return properties;
    }

    public static void Merge(Dictionary<string, object?> properties, IReadOnlyDictionary<string, object?> changes)
    {
        foreach (var (key, value) in changes)
            if (value is null) properties.Remove(key);
            else properties[key] = value;
    }
}
