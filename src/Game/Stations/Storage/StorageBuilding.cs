namespace Quorin;

public abstract class StorageBuilding<TChest, TRecord> : StationBuilding<TChest, TRecord>
    where TChest : Chest
    where TRecord : StorageRecord, new()
{
    public override void OnBuildHammer()
    {
        Station.Reset();
        Station.humanName = SavingData.DefaultChestName(++World.chestLastId);
        base.OnBuildHammer();
    }

    public override void OnDeactivated()
    {
        base.OnDeactivated();
        Station.Reset();
    }
}
