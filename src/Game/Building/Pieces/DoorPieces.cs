namespace Quorin;

/// <summary>A door that hangs in a doorway. However it was left, it comes back closed.</summary>
public abstract class HungDoor<TRecord> : SavedBuilding<TRecord> where TRecord : SavingBuildableItem, new()
{
    [Wired] public DoorBoxInteractionObject Leaf = null!;

    public override void OnActivated()
    {
        base.OnActivated();
        Leaf.Reset();
    }

    public override void OnDeactivated()
    {
        base.OnDeactivated();
        Leaf.Reset();
    }
}

public sealed class DoorWoodBaseBuilding : HungDoor<SBIDoorWood>;
public sealed class DoorMetalBaseBuilding : HungDoor<SBIDoorMetal>;
