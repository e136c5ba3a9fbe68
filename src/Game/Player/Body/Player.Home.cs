namespace Quorin;

// Where a player can always stand.
public sealed partial class Player
{
    /// <summary>Far below every sea floor.</summary>
    const float Nowhere = -25;

    /// <summary>The tile he stood on may be gone by the time he looks again.</summary>
    bool StandsOnRaft => CurrentState != PlayerState.Swimming
        && Physics.Ray(fpsController.Object.Position, -Vector3.UnitY, 3, LayerManager.Instance.raftLayerMask, out _);

    /// <summary>Whoever died in the water would wake up between the same teeth, in a fire in the same flames, and on a lost tile would fall.</summary>
    public void WakeOnRaft()
    {
        var saves = SaveLoadManager.Instance;
        if (StandsOnRaft && !saves.IsFireNear(fpsController.Object.Position - Vector3.UnitY)) return;

        WarpHome();
        // Where every tile burns he would only die again and again.
        if (saves.GetNearestFloor(fpsController.Object.Position) is { } tile)
            saves.GetFireAtBuilding(tile.id)?.FireRaft.OrNull()?.TakeDamage(AbstractDamagable.DamageType.BucketWater, null, default, default);
    }

    void WarpHome()
    {
        if (GameManager.Instance is { IsIsland: true } && IslandManager.Instance?.CurrentIslandData.OrNull() is { } island) WarpToPosition(island.Landing);
        else WarpToPosition(SaveLoadManager.Instance.GetNearestSafeFloor(fpsController.Object.Position)?.Object.Position + Vector3.UnitY ?? INIT_SPAWN_POSITION);
    }

    void ComeBackFromNowhere()
    {
        if (fpsController.Object.Position is { Y: > Nowhere } place && float.IsFinite(place.LengthSquared())) return;

        Log.Warning($"{this} was nowhere and is put back");
        fpsController.Object.Position = INIT_SPAWN_POSITION;
        WarpHome();
    }
}
