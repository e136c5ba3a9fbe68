using static Quorin.AbstractDamagable;

namespace Quorin.Weapons;

/// <summary>
/// Hits at arm's length. On a raft it hits what is straight ahead; in matches whoever its edge touches, each of them once in a blow.
/// </summary>
public abstract class MeleeWeapon : FightingWeapon
{
    readonly List<SceneObject> attackedObjects = [];
    float timeAttakedReset;

    protected Weapon Row => field ??= WeaponTable.Of(itemType)!;
    protected Blow Blow => Row.Blow!;
    protected WeaponHit Hit => Row.Hits[0];

    /// <summary>Whoever is touched now is hurt.</summary>
    protected abstract bool IsStriking { get; }

    /// <summary>How far it reaches in matches; 0 for what is no such weapon.</summary>
    public static float ReachOf(ItemType? item) => WeaponTable.Of(item ?? ItemType.None)?.Blow?.ReachInMatch ?? 0;

    public override void OnPvPTriggerEnter(Collider other)
    {
        if (!RoomRules.Current.IsFight || !IsStriking || PlayerOwner is not { IsLocal: true } owner || attackedObjects.Contains(other.Object)) return;
        if (On(other) is not PlayerDamagable victim || victim == owner.PlayerDamagable || IsWallBetween(owner, victim.player)) return;

        attackedObjects.Add(other.Object);
        victim.TakeDamage(Hit.Type, owner.PlayerDamagable, other.ClosestPoint(Object.Position), other.Object.Position - Object.Position);
        Slot.DamageItem();
    }

    /// <summary>They cannot look into each other's eyes.</summary>
    internal static bool IsWallBetween(Player one, Player other)
    {
        var (from, way) = (one.rotateX.Position, other.rotateX.Position - one.rotateX.Position);
        return way.Length() is > 0.01f and var length && Physics.Ray(from, way / length, length, LayerManager.Instance.raftLayerMask, out _);
    }

    /// <summary>Whether there was something to hit. The last blow of a weapon still counts in full.</summary>
    protected bool StrikeAhead()
    {
        if (RoomRules.Current.IsFight || !PlayerOwner.IsLocal) return false;
        if (!PlayerOwner.cameraControll.DoCameraRaycast(out var hit, Blow.Reach, LayerManager.Instance.damagableLayerMask)) return false;
        if (On(hit.Collider) is not { } target || target == PlayerOwner.PlayerDamagable) return false;
        if (target is PlayerDamagable victim && IsWallBetween(PlayerOwner, victim.player)) return false;

        Slot.DamageItem();
        target.TakeDamage(Hit.Type, PlayerOwner.PlayerDamagable, hit.Point, hit.Normal);
        return true;
    }

    /// <summary>A blow that began while the last one still counts belongs to it.</summary>
    protected void BeginBlow()
    {
        PlayerOwner.cameraControll.RotateToTPSCameraView(immediately: true);
        if (attackedObjects.Count == 0) timeAttakedReset = Time.Now + Blow.Seconds;
    }

    /// <summary>Whether the blow is over, and everybody can be hit again.</summary>
    protected bool EndBlow()
    {
        if (Time.Now <= timeAttakedReset) return false;

        attackedObjects.Clear();
        return true;
    }
}
