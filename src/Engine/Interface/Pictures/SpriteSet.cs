namespace Quorin.Engine;

/// <summary>Numbered pictures under one name, for tags in texts.</summary>
public static class SpriteSet
{
    static readonly Dictionary<string, IReadOnlyList<Sprite>> sets = [];

    public static void Register(string name, IReadOnlyList<Sprite> sprites) => sets[name] = sprites;

    public static Sprite? Find(string name, int index) =>
        sets.TryGetValue(name, out var set) && index >= 0 && index < set.Count ? set[index] : null;
}
