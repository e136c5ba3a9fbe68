namespace Quorin;

/// <summary>For stations with a row of places that their template fixes, while a record may hold more or fewer entries.</summary>
static class Saved
{
    /// <summary>The live entries, then those that the record had beyond them: nothing is lost to a smaller template.</summary>
    public static T[] Keep<T>(T[] live, T[]? saved) => [.. live, .. saved?.Skip(live.Length) ?? []];
}
