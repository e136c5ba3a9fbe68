using static Quorin.AbstractDamagable;

namespace Quorin.Weapons;

/// <summary>
/// A spear. What it hits is found by the player's look, at the moment the arms thrust; only in matches does the spear itself
/// meet others, each of them once in a thrust.
/// </summary>
public abstract class BaseSpear(DamageType damage) : PlayerBaseWeapon
{
    const float ThrustSeconds = 0.9f;

    readonly List<SceneObject> attackedObjects = [];
    float timeAttakedReset;
    bool readyAttack;

    public override void OnDeactivate()
    {
        if (!wasActivate) return;

        PlayerOwner.armsAnimator.SetAttackAnim(false);
        PlayerOwner.IsBlockDamage = false;
        base.OnDeactivate();
    }

    public override void OnPvPTriggerEnter(Collider other)
    {
        if (!LobbyController.IsPvPRoom || !readyAttack || PlayerOwner is not { IsLocal: true } owner || attackedObjects.Contains(other.Object)) return;
        if (other.Get<PlayerDamagable>() is not { } victim || victim == owner.PlayerDamagable) return;

        attackedObjects.Add(other.Object);
        victim.TakeDamage(damage, owner.PlayerDamagable, other.ClosestPoint(Object.Position), other.Object.Position - Object.Position);
        owner.Inventory.activeSlot.DamageItem();
    }

    protected override void OnFrame()
    {
        if (!LobbyController.IsPvPRoom || !PlayerOwner.IsLocal) return;

        if (Time.Now > timeAttakedReset)
        {
            attackedObjects.Clear();
            readyAttack = false;
        }
        var input = InputController.Instance.Input;
        if (PlayerOwner.IsBlockDamage || MyUtils.IsClickDownUI() || !input.actionDown && !input.action) return;

        readyAttack = true;
        if (attackedObjects.Count == 0) timeAttakedReset = Time.Now + ThrustSeconds;
    }
}

public class Spear() : BaseSpear(DamageType.Spear);
public class MetalSpear() : BaseSpear(DamageType.MetalSpear);
