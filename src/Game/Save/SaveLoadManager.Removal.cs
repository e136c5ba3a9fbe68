namespace Quorin.Saves;

public partial class SaveLoadManager
{
    /// <summary>Told for each piece that goes, while it still stands: for its dust.</summary>
    public event Action<BasePoolingBuilding>? BuildingDestroyed;

    /// <summary>Told for each kind that goes with a refund: the kind, how many, and where.</summary>
    public event Action<BuildItemId, int, Vector3>? ResourcesReturned;

    /// <summary>Removes a piece and everything that cannot stand without it.</summary>
    public void OnRemoveBuildable(BasePoolingBuilding removeBuilding, bool returnResources)
    {
        var graph = SavingData.GetBuildingGraph(updateIDs: false);
        var falling = new WorldDestructorHelper_new(graph, removeBuilding).GetRemoveBuildings();
        if (falling.Count == 0) return;

        PlayCrash(removeBuilding.Object.Position);
        foreach (var (kind, pieces) in falling)
        {
            var place = pieces[0].Object.Position;
            foreach (var piece in pieces) Remove(piece);
            if (removeBuilding is LiftBaseBuilding { buildItemId: BuildItemId.LiftExpand } lift) lift.AssignLiftNewFloorRemove();
            if (returnResources) ResourcesReturned?.Invoke(kind, pieces.Count, place);
        }
        CopyWeather();
        OnBuildingsRemoved();
    }

    void Remove(BasePoolingBuilding piece)
    {
        GetFireAtBuilding(piece.id)?.FireRaft.OrNull()?.Die();
        BuildingDestroyed?.Invoke(piece);
        piece.OnRemove();
    }

    static void PlayCrash(Vector3 place)
    {
        var crash = Audio.Create("event:/Environment/env_building_destroy");
        crash.Place(place);
        crash.Start();
    }

    /// <summary>The place to bring the players' records up to date.</summary>
    partial void OnBuildingsRemoved();
}
