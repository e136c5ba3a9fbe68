namespace Quorin;

/// <summary>Moves the player of this game without anybody at the keys: towards the nearest rival, and at him.</summary>
public sealed class ScriptedFighter : Component
{
    const float Reach = 1.1f, Patience = 4;

    float stuckSince;
    Vector3 lastPlace;

    static ManualDevices? Hands => Input.Devices as ManualDevices;

    public static void Add() => LobbyController.Instance.Object.Add<ScriptedFighter>();

    protected override void OnFrame()
    {
        if (Hands is not { } hands) return;

        var rival = Player.Instance is { Stats.IsDead: false } && GameManager.Instance is { GameState: GameState.InGame } ? FindRival() : null;
        if (rival is null)
        {
            hands.ReleaseAll();
            return;
        }
        var own = Player.Instance.fpsController.Object;
        var way = rival.fpsController.Object.Position - own.Position;
        Player.Instance.cameraControll.LookAlong(way);
        var isNear = way.Length() < Reach;
        hands.Set(Key.W, !isNear);
        hands.Set(MouseButton.Left, way.Length() < 2 * Reach);
        if (!isNear) ComeNearer(own.Position, rival);
    }

    static Player? FindRival() => PvPGameMode.Instance is not { isMatchStarted: true, isMatchOver: false } match ? null : QuorinPlayerManager.Players
        .Where(player => !player.IsLocal && !player.Stats.IsDead && player.fpsController.Object.ActiveInScene && match.AreEnemies(Player.Instance, player))
        .MinBy(static player => Vector3.DistanceSquared(player.fpsController.Object.Position, Player.Instance.fpsController.Object.Position));

    /// <summary>It knows no way around walls, so sometimes it is put where the fight is.</summary>
    void ComeNearer(Vector3 place, Player rival)
    {
        if (Vector3.Distance(place, lastPlace) > 1) (lastPlace, stuckSince) = (place, Time.Now);
        if (Time.Now - stuckSince < Patience) return;

        stuckSince = Time.Now;
        Player.Instance.WarpToPosition(rival.fpsController.Object.Position + rival.fpsController.Object.Forward * Reach * 0.8f + new Vector3(0, 0.1f, 0));
    }
}
