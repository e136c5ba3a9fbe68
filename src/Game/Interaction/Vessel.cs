namespace Quorin.Interaction;

/// <summary>Cups and buckets become other items when they are filled or emptied.</summary>
static class Vessel
{
    /// <summary>Each use wears it; the last one breaks it.</summary>
    public static void Turn(SlotModel slot, ItemType from, ItemType into)
    {
        // Something else may lie there by now.
        if (!slot.IsItemType(from)) return;

        if (SaveLoadManager.Instance.GameConfig.DamageItemType != DamageItemType.None) DatabaseItem.Instance.DamageItem(slot);
        if (!slot.IsEmpty()) slot.Put(into, 1, slot.propCond[0], DatabaseItem.Instance.GetMaxStack(into), slot.data[0]);
    }
}
