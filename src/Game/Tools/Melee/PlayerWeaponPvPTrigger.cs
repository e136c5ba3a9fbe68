namespace Quorin.Weapons;

/// <summary>The part of a weapon that hits: tells the weapon whom it touches.</summary>
public sealed class PlayerWeaponPvPTrigger : BaseWeapon
{
    public PlayerBaseWeapon? weapon;

    /// <summary>Also while the touch lasts.</summary>
    public bool UseOnContactStay;

    /// <summary>Lies before the eyes of whoever strikes, however the arm swings: what he aims at is hit.</summary>
    public bool IsAhead;

    protected override void OnStarted() => weapon = weapon.OrNull() ?? Object.InParents<PlayerBaseWeapon>();
    protected override void OnEnabled()
    {
        Object.Layer = Layers.PvPWeaponTrigger;
        Get<Collider>()?.Enabled = RoomRules.Current.IsFight;
    }

    protected override void OnLateFrame()
    {
        // What changes from one body to the other comes into its layer, and there this would stop looks and shots.
        Object.Layer = Layers.PvPWeaponTrigger;
        if (IsAhead && weapon.OrNull()?.PlayerOwner.rotateX is { } eyes) (Object.Position, Object.Rotation) = (eyes.Position, eyes.Rotation);
    }

    protected override void OnTriggerEnter(Collider other) => weapon.OrNull()?.OnPvPTriggerEnter(other);

    protected override void OnTriggerStay(Collider other)
    {
        if (UseOnContactStay) weapon.OrNull()?.OnPvPTriggerEnter(other);
    }
}
