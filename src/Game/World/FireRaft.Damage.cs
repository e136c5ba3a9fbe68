namespace Quorin;

// What water does to a fire.
public partial class FireRaft
{
    public void TakeDamage(AbstractDamagable.DamageType damageType, AbstractDamagable? initiator, Vector3 hitPoint, Vector3 normal)
    {
        if (damageType == AbstractDamagable.DamageType.BucketWater) Die();
        else if (damageType is AbstractDamagable.DamageType.CupWater or AbstractDamagable.DamageType.BottleWater) Shrink();
    }

    void Shrink()
    {
        if (currentModel.stageFire <= FireRaftStage.Small)
        {
            Die();
            return;
        }
        currentModel.stageFire--;
        currentModel.hp = 100;
    }
}
