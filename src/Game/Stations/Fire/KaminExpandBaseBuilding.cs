namespace Quorin;

/// <summary>Makes a stove's chimney longer.</summary>
public sealed class KaminExpandBaseBuilding : SavedBuilding<SBIKaminExpand>
{
    public int parentKaminId;

    public void OnBuildHammer(KaminBaseBuilding parentKamin)
    {
        parentKaminId = parentKamin.id;
        OnBuildHammer();
        parentKamin.Station.PlaceSmoke();
    }

    public override void OnRemove()
    {
        var stove = Object.InParents<Kamin>();
        base.OnRemove();
        stove.OrNull()?.PlaceSmoke();
    }

    protected override void Load(SBIKaminExpand record)
    {
        parentKaminId = record.parentKaminId;
        Object.InParents<Kamin>()?.PlaceSmoke();
    }

    protected override void Save(SBIKaminExpand record) => record.parentKaminId = parentKaminId;
}
