namespace Quorin;

// Bait comes before everything else.
public sealed partial class Shark
{
    readonly Queue<BaitWater> nextBaitsOnWater = new();
    BaitWater? followBiteWater;
    bool hasBiteForAttack;

    public void NotifyBiteOnWater(BaitWater bait)
    {
        if (hasBiteForAttack && followBiteWater.IsAlive())
        {
            nextBaitsOnWater.Enqueue(bait);
            return;
        }
        followBiteWater = bait;
        currentState = SharkState.SwimToBite;
        hasBiteForAttack = true;
    }

    // The bait calls these when it is eaten.
    public void AddPoisonFromBite()
    {
        if (followBiteWater is { isPoisoned: true }) BuffController.AddBuff(BuffType.Poison);
    }

    public void OnEndAttackBites()
    {
        followBiteWater.OrNull()?.OnEndAttacked();
        AudioManager.Instance?.Stop(Object, Splash, AudioManager.FadeOut);
        followBiteWater = null;
        hasBiteForAttack = false;
    }

    public void SetNextBaitAttack()
    {
        while (nextBaitsOnWater.TryDequeue(out var next))
        {
            if (!next.IsAlive()) continue;

            DisableAttacking();
            NotifyBiteOnWater(next);
            return;
        }
    }

    void FollowBait()
    {
        attacking = true;
        if (currentState != SharkState.SwimToBite) return;

        var point = followBiteWater!.AttackPointTransform;
        if (DistanceTo(point) > 2)
        {
            TurnTowards(point.Position);
            Advance(speed);
            return;
        }
        sharkParticles.Show(SharkParticlesMode.WaterSplash);
        currentState = SharkState.AttackBite;
        animator.Set(RaftAttack, true);
        followBiteWater.SetAttacked(true, this);
        followBiteWater.UpdateAttackPointPosRotation(Object);
        Object.SetPose(point.Position, point.Rotation);
        cachedRigidBody.IsKinematic = true;
    }
}
