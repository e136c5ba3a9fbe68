namespace Quorin;

/// <summary>The log variant of a piece that also comes in planks.</summary>
public abstract class LogBuilding<TRecord> : SavedBuilding<TRecord> where TRecord : LogVariantRecord, new()
{
    protected LogBuilding() => buildItemId = BuildingFamilies.KindOf(typeof(TRecord), variant: true);

    protected override void Save(TRecord record) => record.isFromLog = true;
}
