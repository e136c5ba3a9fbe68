namespace Quorin.Weapons;

/// <summary>Takes pieces of the raft apart; the chopping itself belongs to whoever looks at the piece.</summary>
public class Axe : PlayerBaseWeapon
{
    public override void OnDeactivate()
    {
        if (!wasActivate) return;

        base.OnDeactivate();
        PlayerOwner.Inventory.activeSlot.SetButtons();
    }
}
