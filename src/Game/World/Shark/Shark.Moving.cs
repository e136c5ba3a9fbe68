namespace Quorin;

// How the shark swims and hunts.
public sealed partial class Shark
{
    const float RoamingSpeed = 4, TurnRate = 25;

    /// <summary>Under the surface, with the fin above it, and deep enough to pass below the raft.</summary>
    const float ShallowHeight = -0.13f, DeepHeight = -1;
    const float ProbeLength = 15, DiveDistance = 10;

    /// <summary>Whoever lets go of a raft has no room for a slow dive: its fin would cut through the deck.</summary>
    const float CloseToHull = 4, HastyDive = 3;

    /// <summary>Where a raft is in the way.</summary>
    const float HullHeight = 0.7f;

    public float delayBetweenAttackPlayer = 1;

    float timerBetweenAttackPlayer;

    /// <summary>Degrees a second, as of now.</summary>
    float angle;

    /// <summary>The side to which it turns on its way to the raft.</summary>
    bool dir;

    void Moving()
    {
        var goal = currentState switch
        {
            SharkState.SwimForward => 0,
            SharkState.SwimLeft => -TurnRate,
            SharkState.SwimRight => TurnRate,
            SharkState.SwimToRaft => dir ? -TurnRate : TurnRate,
            _ => float.NaN,
        };
        if (float.IsNaN(goal)) return;

        angle = angle.Towards(goal, TurnRate * Time.Delta);
        Advance(speed);
        if (currentState != SharkState.SwimToRaft || MustTurnToRaft()) Turn(angle * Time.Delta);
    }

    bool MustTurnToRaft()
    {
        if (!nearestFloor.IsAlive()) FindFloor();
        if (!nearestFloor.IsAlive() || !Player.HasInstance) return false;

        var way = Player.Instance.fpsController.Object.Position - Object.Position;
        if (AIUtility.AngleBetween(way, Object.Forward) > 15) return true;

        angle = angle.Towards(0, TurnRate * Time.Delta);
        return false;
    }

    void BiteSwimmer()
    {
        if (speed >= 0.001f || !playerTarget.IsAlive() || playerTarget.fpsController.onRaft) return;

        if (InGame)
        {
            SetActiveSharkAttackIndicator(true);
            timerBetweenAttackPlayer -= Time.Delta;
            if (timerBetweenAttackPlayer > 0) return;

            playerTarget.PlayerDamagable.TakeDamage(AbstractDamagable.DamageType.Shark, SharkDamagable, Vector3.Zero, Vector3.Zero);
            timerBetweenAttackPlayer = delayBetweenAttackPlayer;
        }
        else if (GameManager.Instance.GameState != GameState.Pause)
        {
            SetActiveSharkAttackIndicator(false);
            currentState = SharkState.SwimForward;
        }
    }

    void Chase(Player prey)
    {
        SetActiveSharkAttackIndicator(true);
        var distance = DistanceTo(prey.fpsController.Object);
        if (distance <= 5)
        {
            AudioManager.Instance?.Stop(Object, Approach, AudioManager.FadeOut);
            animator.Set(NomNom, true);
        }
        switch (distance)
        {
            case > 2 and <= 3:
                SharkPlayAttackingNow();
                speed = 0;
                break;
            case > 3.5f and < 5.5f:
                speed = 3;
                break;
            case > 5.5f:
                PlayOnce(Object, Approach);
                PlayOnce(null, BattleMusic);
                speed = RoamingSpeed;
                animator.Set(NomNom, false);
                break;
        }
        TurnTowards(prey.fpsController.Object.Position);
        Advance(2 * speed);
        Object.Position = Object.Position with { Y = Math.Clamp(Object.Position.Y, DeepHeight, ShallowHeight) };
    }

    void Roam()
    {
        if (!playerTarget.IsAlive() || DistanceTo(playerTarget.fpsController.Object) > 5.5f)
        {
            StopMusic();
            SetActiveSharkAttackIndicator(false);
        }
        speed = RoamingSpeed;
        animator.Set(NomNom, false);

        var isBlocked = Physics.Ray(Object.Position with { Y = HullHeight }, Object.Forward, ProbeLength, LayerManager.Instance.sharkObstacle, out var hit);
        var isNear = isBlocked && DistanceTo(hit.Object) <= DiveDistance;
        var metresASecond = isNear && hit.Distance < CloseToHull ? HastyDive : isBlocked ? 1 : 1 / 3f;
        var height = Object.Position.Y.Towards(isNear ? DeepHeight : ShallowHeight, metresASecond * Time.Delta);
        Object.Position = Object.Position with { Y = height };
    }

    internal void Advance(float metresASecond) => Object.Position += Object.Forward * (metresASecond * Time.Delta);
    void Turn(float degrees) => Object.Angles = new(0, Object.Angles.Y + degrees, 0);

    internal void SetKinematic(bool value) => cachedRigidBody.IsKinematic = value;
    internal void RiseTo(float height) => Object.Position = Object.Position with { Y = Object.Position.Y.Towards(height, speed / 2 * Time.Delta) };

    /// <summary>Its place is that of what it bit into.</summary>
    internal void HoldOn(SceneObject point)
    {
        Object.SetPose(point.Position, point.Rotation);
        SetKinematic(true);
    }

    /// <summary>Turns the faster, the farther the goal.</summary>
    internal void TurnTowards(Vector3 goal)
    {
        var way = (goal - Object.Position) with { Y = 0 };
        Object.Forward = Vector3.Lerp(Object.Forward, way, Math.Clamp(2 * Time.Delta, 0, 1));
    }
}
