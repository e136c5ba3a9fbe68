namespace Quorin;

/// <summary>A lift, or a segment stacked on one.</summary>
public sealed class LiftBaseBuilding : SavedBuilding<SBILift>
{
    public const float FLOOR_HEIGHT = 2.5f;

    /// <summary>The lift that this segment belongs to; a lift of its own has none.</summary>
    public int parenLiftId = SavingBuildableItem.NoParent;

    /// <summary>The highest place of the cabin.</summary>
    public float MaxY { get; private set; } = FLOOR_HEIGHT;

    public static event Action? Removed;

    public override void OnActivated()
    {
        base.OnActivated();
        MaxY = FLOOR_HEIGHT;
    }

    /// <summary>Called on a new segment: the lift below it reaches one storey higher.</summary>
    public void SetParentId(LiftBaseBuilding lift)
    {
        parenLiftId = lift.id;
        lift.MaxY += FLOOR_HEIGHT;
    }

    /// <summary>Called on a segment that goes: its lift no longer reaches that high.</summary>
    public void AssignLiftNewFloorRemove()
    {
        if (SaveLoadManager.Instance.GetLiftById(parenLiftId) is { } lift)
        {
            var storey = MathF.Round(Object.Position.Y / FLOOR_HEIGHT);
            lift.MaxY = Math.Max(FLOOR_HEIGHT, (storey - 1) * FLOOR_HEIGHT);
        }
        Removed?.Invoke();
    }

    protected override void Load(SBILift record)
    {
        parenLiftId = record.parentLiftId;
        var segments = World.lifts.Count(other => other.parentLiftId == record.id);
        MaxY = record.IsBase ? (segments + 1) * FLOOR_HEIGHT : FLOOR_HEIGHT;
    }

    protected override void Save(SBILift record) => record.parentLiftId = parenLiftId;
}
