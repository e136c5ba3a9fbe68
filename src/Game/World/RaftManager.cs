namespace Quorin;

/// <summary>How far the raft reaches.</summary>
public partial class RaftManager : SimpleSingleton<RaftManager>
{
    public Vector3 BoundsMin { get; private set; }
    public Vector3 BoundsMax { get; private set; }

    /// <summary>The bounds only grow.</summary>
    public void UpdateBounds()
    {
        foreach (var floor in SaveLoadManager.Instance.SavingData.floors)
        {
            if (!floor.Transform.IsAlive()) continue;

            BoundsMin = Vector3.Min(BoundsMin, floor.Transform.Position);
            BoundsMax = Vector3.Max(BoundsMax, floor.Transform.Position);
        }
    }

    /// <summary>As far as somebody may fly.</summary>
    public Bounds GetBoundForFlying() => new(BoundsMin - new Vector3(20, 0, 20), BoundsMax + new Vector3(20, 30, 20));
}
