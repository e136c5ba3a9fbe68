namespace Quorin;

public abstract class StorageBuilding<TChest, TRecord> : StationBuilding<TChest, TRecord>
    where TChest : Chest
    where TRecord : StorageRecord, new()
{
    public override void OnBuildHammer()
    {
        base.OnBuildHammer();
        Station.humanName = SavingData.DefaultChestName(++World.chestLastId);
        Station.SaveData();
    }

    public override void OnDeactivated()
    {
        base.OnDeactivated();
        Station.Reset();
    }
}
