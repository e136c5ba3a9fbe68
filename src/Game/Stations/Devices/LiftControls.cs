namespace Quorin;

public sealed class LiftButtonBaseBuilding : SavedBuilding<SBILiftButton>
{
    /// <summary>The lift it calls.</summary>
    public int idLift = SavingBuildableItem.NoParent;

    protected override void Load(SBILiftButton record) => idLift = record.liftIdControl;
    protected override void Save(SBILiftButton record) => record.liftIdControl = idLift;
}

public sealed class LiftDisplayBaseBuilding : SavedBuilding<SBILiftDisplay>
{
    /// <summary>The lift whose floor it shows.</summary>
    public int idLift = SavingBuildableItem.NoParent;

    protected override void Load(SBILiftDisplay record) => idLift = record.liftIdControl;
    protected override void Save(SBILiftDisplay record) => record.liftIdControl = idLift;
}
