using Newtonsoft.Json;

namespace Quorin.Saves;

/// <summary>What a world remembers of one building piece. Its public fields, in their order, are the world file's format.</summary>
public abstract class SavingBuildableItem : BaseSavingItem
{
    /// <summary>The <see cref="pid"/> of floors and other pieces that rest on nothing.</summary>
    public const int NoParent = -1;

    public int id;
    public int pid;
    [JsonIgnore] public SceneObject? Transform;
    [JsonIgnore] public BasePoolingBuilding? baseBuilding;
    public Vector3 position;
    public Vector3 rotation;
    public Colour color = Colour.White;

    /// <summary>Picks the second of the two kinds that some record classes serve.</summary>
    protected virtual bool IsVariant => false;

    public BuildItemId GetBuildItemId() => BuildingFamilies.KindOf(GetType(), IsVariant);

    public NodeBuilding GetNodeBuilding() => new(GetBuildItemId(), this);

    /// <summary>Restores the piece on a fresh object of its kind that already hangs under its parent.</summary>
    public void OnBuildOnLoad(SceneObject newBuild)
    {
        foreach (var part in newBuild.AllInChildren<RepaintTrigger>(inactive: true)) part.Repaint(color);

        Transform = newBuild;
        baseBuilding = newBuild.Get<BasePoolingBuilding>();
        Place(newBuild);
        if (baseBuilding is null) throw new InvalidOperationException("There is no template for this piece.");

        if (baseBuilding.BuildBlocker is { } blocker) blocker.SetYLocalRotation(newBuild.LocalAngles.Y);
        baseBuilding.Load(this);
    }

    public void Link(BasePoolingBuilding piece)
    {
        baseBuilding = piece;
        Transform = piece.Object;
    }

    /// <summary>Sends the live piece back to the pool, also one that was only half restored.</summary>
    public void Despawn()
    {
        if (Transform.IsAlive())
        {
            Transform.Get<BasePoolingBuilding>()?.OnDeactivated();
            Pool.Return(Transform);
            if (Transform.Active) LiveObject.Destroy(Transform); // a stand-in that never came from the pool
        }
        Transform = null;
        baseBuilding = null;
    }

    /// <summary>Copies the live piece's state; a record without a live piece keeps what it has.</summary>
    public void UpdateSavingData() => baseBuilding.OrNull()?.Save(this);

    protected virtual void Place(SceneObject piece)
    {
        piece.LocalPosition = position;
        piece.LocalAngles = rotation;
    }

    protected static void LayFlat(SceneObject piece, float height)
    {
        piece.LocalPosition = new Vector3(0, height, 0);
        piece.LocalRotation = Quaternion.Identity;
    }
}
