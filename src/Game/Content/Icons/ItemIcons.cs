namespace Quorin;

/// <summary>The picture of every kind of item.</summary>
public static partial class ItemIcons
{
    static readonly Dictionary<ItemType, Sprite> icons = [];

    public static Sprite Of(ItemType item) => icons.GetValueOrDefault(item, Sprite.Empty);
    public static void Set(ItemType item, Sprite icon) => icons[item] = icon;
}
