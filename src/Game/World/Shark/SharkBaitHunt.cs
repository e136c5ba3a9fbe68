namespace Quorin;

/// <summary>Bait comes before everything else: one after the other, as they were thrown.</summary>
public sealed class SharkBaitHunt(Shark shark)
{
    const float Bite = 2;

    readonly Queue<BaitWater> waiting = new();
    BaitWater? bait;
    bool isHunting;

    public bool IsOn => isHunting && bait.IsAlive();

    public void Notice(BaitWater thrown)
    {
        if (IsOn)
        {
            waiting.Enqueue(thrown);
            return;
        }
        (bait, isHunting) = (thrown, true);
        // It cannot gnaw at a tile that it has left.
        shark.Raid.LetGo();
        // And it lies still while it bites a swimmer.
        shark.speed = SharkRoaming.Speed;
        shark.currentState = SharkState.SwimToBite;
    }

    public void Tick()
    {
        if (shark.currentState != SharkState.SwimToBite) return;

        var point = bait!.AttackPointTransform;
        if (shark.DistanceTo(point) > Bite)
        {
            shark.TurnTowards(point.Position);
            shark.Advance(shark.speed);
            return;
        }
        shark.sharkParticles.Show(SharkParticlesMode.WaterSplash);
        shark.currentState = SharkState.AttackBite;
        shark.animator.Set(Shark.RaftAttack, true);
        bait.SetAttacked(true, shark);
        bait.UpdateAttackPointPosRotation(shark.Object);
        shark.HoldOn(point);
    }

    /// <summary>Eaten, gone, or driven off: what was in it works all the same.</summary>
    public void End()
    {
        if (bait is { isPoisoned: true }) shark.BuffController.AddBuff(BuffType.Poison);
        Forget();
    }

    public void Forget()
    {
        bait.OrNull()?.OnEndAttacked();
        AudioManager.Instance?.Stop(shark.Object, Shark.Splash, AudioManager.FadeOut);
        (bait, isHunting) = (null, false);
    }

    /// <summary>Told by the bait when it is eaten up.</summary>
    public void TakeNext()
    {
        End();
        while (waiting.TryDequeue(out var next))
        {
            if (!next.IsAlive()) continue;

            shark.LetGo();
            Notice(next);
            return;
        }
    }

    public void Abandon() => isHunting = false;

    public void ClearSea()
    {
        while (waiting.TryDequeue(out var thrown)) thrown.OrNull()?.DestroyBait();
    }
}
