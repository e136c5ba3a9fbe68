namespace Quorin;

// Fires belong to the world: only who decides about it lights them.
public partial class ParticleManager
{
    const float FreshFire = 100;

    bool HasAuthority => !Net.InRoom || netView is null or { IsMine: true };

    /// <summary>Sets a piece on fire; null when it burns already.</summary>
    public FireRaft? SpawnFire(BasePoolingBuilding spawnAtBuilding)
    {
        var saves = SaveLoadManager.Instance;
        if (!HasAuthority || saves.GetFireAtBuilding(spawnAtBuilding.id) is not null) return null;

        var fire = Light(spawnAtBuilding, new() { stageFire = FireRaftStage.Small, hp = FreshFire });
        (saves.SavingData.raftFires ??= []).Add(new() { currentModel = fire.currentModel, idBuilding = spawnAtBuilding.id, FireRaft = fire });
        BaseUIManager.Instance?.IndicatorController.FireRaftIndicator.OnSpawnedNewFire(fire.currentModel.stageFire);
        return fire;
    }

    /// <summary>Lights a fire again as it burned when the world was saved.</summary>
    public FireRaft? SpawnLoadedFire(BasePoolingBuilding spawnAtBuilding, FireRaftModel fireRaftModel) =>
        HasAuthority ? Light(spawnAtBuilding, fireRaftModel) : null;

    /// <summary>As an object of the room, in the place of one that only this machine has.</summary>
    public void LightAnew(FireRaft fire)
    {
        if (SaveLoadManager.Instance.GetFireAtBuilding(fire.baseBuilding!.id) is { } record) record.FireRaft = Light(fire.baseBuilding, fire.currentModel);
        fire.active = false;
        Pool.Return(fire.Object);
    }

    public FireRaft InstantiateFireRaft(Vector3 position, Quaternion rotation) =>
        (Net.IsMaster ? Net.CreateForRoom("FireRaft", position, rotation) : Pool.Take("FireRaft", position, rotation))!.Get<FireRaft>()!;

    FireRaft Light(BasePoolingBuilding piece, FireRaftModel model)
    {
        var fire = InstantiateFireRaft(piece.Object.Position, Quaternion.Identity);
        fire.Init(piece, model);
        return fire;
    }
}
