namespace Quorin.Island;

/// <summary>Where somebody who comes after his friends steps ashore: before the eyes of the host, on ground from which one can walk up to him.</summary>
static class MeetingPlace
{
    const float Near = 2, BodyRadius = 0.3f, HalfBody = 0.9f, HighestStep = 0.6f, LevelEnough = 0.8f;

    /// <summary>Degrees off the host's line of sight, the best first.</summary>
    static readonly float[] turns = [20, -20, 35, -35, 0, 60, -60, 90, -90];

    static readonly LayerMask solid = LayerMask.Of(Layers.Default, Layers.Raft, Layers.Interactions);

    /// <summary>Without such a place he stays at the landing.</summary>
    public static void Enter(Player newcomer)
    {
        if (QuorinPlayerManager.Players.Find(static player => player.Get<NetView>()?.Owner == Net.Master)?.fpsController.Object is not { } host) return;

        foreach (var turn in turns)
        {
            if (FindGround(host, turn) is not { } ground) continue;

            newcomer.WarpToPosition(ground + new Vector3(0, HalfBody + 0.1f, 0));
            newcomer.cameraControll.LookAlong(host.Position - newcomer.fpsController.Object.Position);
            return;
        }
    }

    static Vector3? FindGround(SceneObject host, float turn)
    {
        var way = Vector3.Transform(Vector3.UnitZ, Quaternion.CreateFromAxisAngle(Vector3.UnitY, float.DegreesToRadians(host.Angles.Y + turn)));
        var feet = host.Position.Y - HalfBody;
        if (Physics.SphereCast(host.Position + new Vector3(0, HighestStep / 2, 0), BodyRadius, way, Near, solid, out _)) return null;
        if (!Physics.Ray(host.Position + way * Near, -Vector3.UnitY, HalfBody + HighestStep, solid, out var hit)) return null;

        return hit.Normal.Y > LevelEnough && hit.Point.Y > IslandGround.Water && MathF.Abs(hit.Point.Y - feet) < HighestStep ? hit.Point : null;
    }
}
