namespace Quorin;

/// <summary>Food that is eaten, drunk or applied in the same way.</summary>
/// <param name="Make">What the player has in his hand meanwhile. It looks like the first of the foods.</param>
/// <param name="Trigger">Begins the gesture.</param>
/// <param name="Clip">The gesture.</param>
public sealed record FoodKind(Func<BaseFoodHandItem> Make, string Trigger, string Clip, string Sound, Saturability[] Foods)
{
    public ItemType Look => Foods[0].ItemType;

    public bool Includes(ItemType food) => Array.Exists(Foods, one => one.ItemType == food);
}
