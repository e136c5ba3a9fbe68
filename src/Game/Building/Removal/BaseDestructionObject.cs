namespace Quorin;

/// <summary>What an axe can take down.</summary>
public class BaseDestructionObject : Component, IDestructable
{
    public virtual void DestroyObject(Player instigator) { }

    public void OnCompleteDestroy(Player? instigator)
    {
        if (instigator is null) return;

        instigator.armsAnimator.AxeDestroyAnim();
        if (!instigator.IsLocal) return;

        instigator.Interactions.doActionFrame = true;
        AudioManager.Instance.PlayAtPosition("event:/Environment/env_building_destroy", Object.Position);
        instigator.Inventory.activeSlot.DamageItem();
    }
}
