namespace Quorin;

/// <summary>
/// Lays the tiles flat for as long as it lives. Each rocks by itself, and how pieces stand to each other
/// must not depend on the wave of the moment.
/// </summary>
public sealed class StillRaft : IDisposable
{
    readonly List<(SceneObject Tile, Vector3 Position, Quaternion Rotation)> moved = [];

    public StillRaft(Vector3? around = null, float radius = 0)
    {
        foreach (var record in SaveLoadManager.Instance.SavingData.floors)
        {
            if (record.Transform is not { } tile || !tile.IsAlive()) continue;
            if (around is { } place && Vector3.DistanceSquared(place with { Y = tile.Position.Y }, tile.Position) > radius * radius) continue;

            moved.Add((tile, tile.Position, tile.Rotation));
            tile.SetPose(tile.Position with { Y = 1 }, Rotations.FromAngles(PhantomManager.defaultFloorRotation));
        }
    }

    public void Dispose()
    {
        foreach (var (tile, position, rotation) in moved) tile.SetPose(position, rotation);
    }
}
