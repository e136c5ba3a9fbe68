namespace Quorin;

/// <summary>The axe fells the palm first; only then the box.</summary>
public sealed class PalmDestructionObject : PoolDestructionObject
{
    PalmBox? palmBox;

    public override void DestroyObject(Player instigator)
    {
        palmBox ??= BuildItem.Object.InChildren<PalmBox>()!;
        if (!palmBox.CanBeCut)
        {
            base.DestroyObject(instigator);
            return;
        }
        OnCompleteDestroy(instigator);
        if (instigator.IsLocal) GivePlanks(instigator, palmBox.PlanksInIt);
        palmBox.Cut();
        ParticleManager.Instance.OrNull()?.SpawnDestroyBuilding(Object.Position, Object.Rotation, BuildItem.particleDestructionView);
    }

    static void GivePlanks(Player player, int count)
    {
        var left = player.Inventory.AddItem(ItemType.Planks, count, 0, hotBarInclude: true);
        BaseUIManager.Instance.BottomPanelWindow.UpdateViewAllSlots();
        if (left < count) PlayerInventory.TellAdded(ItemType.Planks, count - left);
        if (left > 0) PlayerInventory.TellFull();
    }
}
