namespace Quorin;

// What the shark wants next.
public sealed partial class Shark
{
    const float DecisionSeconds = 2, FarFromPlayer = 30, ClearOfRaft = 15, ZombieHaste = 0.75f;

    /// <summary>How long a swimmer must be sensed before the chase begins.</summary>
    public float timerAttackPlayerNotRaft = 0.7f;

    /// <summary>The last wait drawn before an attack on the raft, and what is left of it.</summary>
    float timerAwaitAttackRaft, timerAttackRaft;
    float timerAttackPlayer;
    float timer;
    FloorBaseBuilding? nearestFloor;

    bool MayAttackRaft => gameSharkBehavior is not (SharkBehavior.None or SharkBehavior.Harmless);
    bool CanSharkAttackRaft => MayAttackRaft && InGame;

    static bool IsAttackingGameState => GameManager.Instance.GameState
        is not (GameState.Dead or GameState.None or GameState.MainMenu or GameState.Pause or GameState.DialogWindow);

    /// <summary>A raft of one tile is left alone.</summary>
    static bool CanAttackRaft => SaveLoadManager.Instance.SavingData.floors.Count > 1 && IsAttackingGameState && !IsTutor;

    bool WillBeAttackRaft => MayAttackRaft && timerAttackRaft <= 0 && (!nearestFloor.IsAlive() || DistanceTo(nearestFloor.Object) > ClearOfRaft);

    /// <summary>The next chance to attack the raft is taken.</summary>
    public void ImitateSharkAttack() => timerAttackRaft = 0;

    void ResetAttackRaftTimer()
    {
        if (gameSharkBehavior != SharkBehavior.None)
        {
            var seconds = gameSharkBehavior switch
            {
                SharkBehavior.Aggressive => Random.Shared.Between(120, 180),
                SharkBehavior.Normal => Random.Shared.Between(420, 660),
                SharkBehavior.RarelyAttacks => Random.Shared.Between(840, 1080),
                _ => 0,
            };
            timerAwaitAttackRaft = SharkView.IsZombie() ? seconds * ZombieHaste : seconds;
        }
        timerAttackRaft = timerAwaitAttackRaft;
    }

    void MakeDecision()
    {
        timer = DecisionSeconds;
        playerTarget = GetPlayerTarget();
        if (playerTarget is not null) DecideAboutSwimmer();
        else DecideAlone();
    }

    void DecideAboutSwimmer()
    {
        if (GameManager.Instance.GameState is not (GameState.InGame or GameState.CheatPanel) || gameSharkBehavior == SharkBehavior.Harmless) return;

        timer = 0;
        if (!sharkPlayerSearch.CanAttackPlayer())
        {
            FindFloor();
            if (IsRaftFarFromPlayer) currentState = SharkState.SwimToRaft;
            timerAttackPlayer = 0;
            return;
        }
        timerAttackPlayer += Time.Delta;
        if (timerAttackPlayer < timerAttackPlayerNotRaft) return;

        timerAttackPlayer = 0;
        cachedRigidBody.IsKinematic = false;
        currentState = SharkState.SwimToPlayer;
    }

    void DecideAlone()
    {
        SetActiveSharkAttackIndicator(false);
        cachedRigidBody.IsKinematic = true;
        speed = RoamingSpeed;
        animator.Set(NomNom, false);
        FindFloor();
        if (CanAttackRaft && WillBeAttackRaft && NearestBitePoint() is { } point) BeginRaftAttack(point);
        else if (IsRaftFarFromPlayer) currentState = SharkState.SwimToRaft;
        else DrawMove();
    }

    void DrawMove()
    {
        dir = Random.Shared.Unit() > 0.5f;
        (currentState, timer) = Random.Shared.Below(4) switch
        {
            0 => (SharkState.SwimForward, 3),
            1 => (SharkState.SwimLeft, 5),
            2 => (SharkState.SwimRight, 5),
            _ => (SharkState.SwimForward, 2),
        };
    }

    bool IsRaftFarFromPlayer => nearestFloor.IsAlive() && Player.HasInstance && DistanceTo(Player.Instance.fpsController.Object) >= FarFromPlayer;

    void FindFloor() => nearestFloor = SaveLoadManager.Instance.GetNearestFloor(Object.Position);

    Player? GetPlayerTarget()
    {
        if (!Net.InRoom) return Player.HasInstance && IsPrey(Player.Instance) ? Player.Instance : null;

        return QuorinPlayerManager.Players.Where(IsPrey).MinBy(player => DistanceTo(player.fpsController.Object));
    }

    static bool IsPrey(Player player) => !player.Stats.IsDead && !player.fpsController.onRaft;

    internal float DistanceTo(SceneObject other) => Vector3.Distance(Object.Position, other.Position);
}
