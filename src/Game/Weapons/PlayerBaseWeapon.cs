namespace Quorin.Weapons;

/// <summary>A tool or weapon in a player's hands.</summary>
public abstract class PlayerBaseWeapon : BaseWeapon
{
    public ItemType itemType;
    protected Player? playerOwner;

    public Player PlayerOwner
    {
        get => (playerOwner ??= Object.InParents<Player>())!;
        set => playerOwner = value;
    }

    public virtual void OnPvPTriggerEnter(Collider other) { }

    public void ActiveObject() => Object.Active = true;
    public void DeactiveObject() => Object.Active = false;

    public override void OnActivate()
    {
        base.OnActivate();
        ActiveObject();
    }

    public override void OnDeactivate()
    {
        if (!wasActivate) return;

        wasActivate = false;
        DeactiveObject();
    }
}
