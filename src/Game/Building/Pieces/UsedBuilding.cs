namespace Quorin;

/// <summary>A piece with a state that its use alone changes. Newly built it has none, whatever its object was before.</summary>
public abstract class UsedBuilding<TRecord> : SavedBuilding<TRecord> where TRecord : SavingBuildableItem, new()
{
    public override void OnActivated()
    {
        base.OnActivated();
        Load(new TRecord());
    }
}
