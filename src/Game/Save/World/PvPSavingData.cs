namespace Quorin.Saves;

/// <summary>An arena: a raft like any other, and what a match needs on it.</summary>
public sealed class PvPSavingData : SavingData
{
    public List<BSIPvPItemSpawner> BSIPvPItemSpawners = [];
    public List<BSIPvPSpawnPoint> BSIPvPSpawnPoints = [];
    public List<BSIPvPFlagBase> BSIPvPFlagBases = [];

    /// <summary>Takes over what stands in the scene. Everything can be had in an arena, and tools wear as usual.</summary>
    public void SavePvPData()
    {
        SetRules();
        BSIPvPItemSpawners = [.. Scene.All<PvPItemSpawner>().Select(static item => new BSIPvPItemSpawner
        {
            Position = item.Object.Position, ItemType = item.ItemType, Quantity = item.Quantity, Cooldown = item.Cooldown,
        })];
        BSIPvPSpawnPoints = [.. Scene.All<PvPSpawnPoint>().Select(static point => new BSIPvPSpawnPoint { Position = point.Object.Position, TeamId = point.TeamId })];
        BSIPvPFlagBases = [.. Scene.All<PvPFlagBase>().Select(static place => new BSIPvPFlagBase { Position = place.Object.Position, TeamId = place.TeamId, Cooldown = place.Cooldown })];
    }

    public void SetRules()
    {
        gameConfig ??= new();
        (gameConfig.IsCreativeMode, gameConfig.DamageItemType) = (true, DamageItemType.Normal);
        // There is nothing to gather and no time to learn.
        (gameConfig.StartingResources, gameConfig.UnlockAllLevels) = (StartingResources.Infinity, true);
    }
}
