namespace Quorin;

/// <summary>Hurts whoever walks or swims into it, once each time.</summary>
public sealed class Thorns : Component
{
    protected override void OnTriggerEnter(Collider other)
    {
        if (other.Object.Tag == "Player") other.Object.InParents<PlayerDamagable>()?.TakeDamage(AbstractDamagable.DamageType.Thorns, null, Vector3.Zero, Vector3.Zero);
    }
}
