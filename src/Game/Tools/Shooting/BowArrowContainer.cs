namespace Quorin.Weapons;

/// <summary>Counts the arrows and bolts that stick in a body, so that they can be taken back.</summary>
public sealed class BowArrowContainer : Component
{
    public readonly Dictionary<ItemType, int> bowArrowData = [];

    public void AddBowArrow(ItemType arrow) => bowArrowData[arrow] = bowArrowData.GetValueOrDefault(arrow) + 1;
    public int GetCountType(ItemType arrow) => bowArrowData.GetValueOrDefault(arrow);
    public bool HasLoot() => bowArrowData.Values.Any(static count => count > 0);
    public void Clear() => bowArrowData.Clear();
}
