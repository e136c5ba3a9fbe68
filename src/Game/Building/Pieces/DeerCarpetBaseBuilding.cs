namespace Quorin;

public sealed class DeerCarpetBaseBuilding : SavedBuilding<SBIDeerCarpet>
{
    public bool isSantaDeerCarpet;

    protected override void Load(SBIDeerCarpet record) => isSantaDeerCarpet = record.isSantaCarpet;
    protected override void Save(SBIDeerCarpet record) => record.isSantaCarpet = isSantaDeerCarpet;
}
