namespace Quorin;

/// <summary>A tile with an anchor on a winch. Nobody hauls it up again: the rope is cut, and the anchor is lost.</summary>
public sealed class AnchorFloorBaseBuilding : SavedBuilding<SBIAnchorFloor>
{
    /// <summary>Where the anchor hangs, and where it lies.</summary>
    public static readonly Vector3 Hanging = new(0.6f, 0.3f, 0.4f);

    static readonly Vector3 winch = new(0.3f, 0.72f, 0.2f), ground = new(1.6f, -7, 0.6f);

    const float FallSpeed = 3.5f;

    public AnchorFloorState currentState;
    public SceneObject? anchor, anchorPhantom, rope;

    /// <summary>From the winch to the anchor.</summary>
    public LineRenderer? line;

    /// <summary>Where the anchor is used, besides the winch.</summary>
    public Collider? reach;

    [Wired] public BaseBuildingDamagable damagable = null!;
    [Wired] public WaveObjectMover WaveObjectMover = null!;

    public enum AnchorFloorState { None, ReadyToDown, Downed, Unready }

    /// <summary>It was let down a moment ago.</summary>
    public bool IsFalling => currentState == AnchorFloorState.Downed && anchor?.LocalPosition.Y > ground.Y;

    public void Use()
    {
        if (currentState == AnchorFloorState.Unready) return;

        ChangeState(currentState == AnchorFloorState.Downed ? AnchorFloorState.Unready : AnchorFloorState.Downed);
    }

    public void ChangeState(AnchorFloorState newState)
    {
        Count(currentState, newState);
        currentState = newState;
        UpdateView();
    }

    public void SetVisiblePhantom(bool visible) => anchorPhantom?.Active = visible;

    public override void OnActivated()
    {
        base.OnActivated();
        currentState = AnchorFloorState.ReadyToDown;
        anchor?.LocalPosition = Hanging;
        SetVisiblePhantom(false);
        UpdateView();
        damagable.RestoreHP();
        WaveObjectMover.InitWave();
    }

    /// <summary>Whoever loses a lowered anchor drifts again.</summary>
    public override void OnRemove()
    {
        Count(currentState, AnchorFloorState.Unready);
        base.OnRemove();
    }

    // An anchor floor always comes back whole.
    protected override void Load(SBIAnchorFloor record)
    {
        record.health = BaseBuildingDamagable.MAX_HEALTH;
        ChangeState(record.state);
    }

    protected override void Save(SBIAnchorFloor record)
    {
        record.state = currentState;
        record.health = BaseBuildingDamagable.MAX_HEALTH;
    }

    protected override void OnFrame()
    {
        if (anchor is not { Active: true }) return;

        var goal = currentState == AnchorFloorState.Downed ? ground : Hanging;
        if (anchor.LocalPosition != goal) anchor.LocalPosition = anchor.LocalPosition.Towards(goal, FallSpeed * Time.Delta);
        if (line is not null) (line.Points[0], line.Points[1]) = (Object.ToWorld(winch), anchor.ToWorld(new(0, 0.5f, 0)));
    }

    /// <summary>Everybody keeps the count of lowered anchors for himself.</summary>
    static void Count(AnchorFloorState before, AnchorFloorState now)
    {
        if (before == now || PropsController.Instance is not { } sea) return;

        if (now == AnchorFloorState.Downed) sea.OnAnchorDown();
        else if (before == AnchorFloorState.Downed) sea.OnAnchorUp();
    }

    void UpdateView()
    {
        var hasAnchor = currentState != AnchorFloorState.Unready;
        anchor?.Active = hasAnchor;
        rope?.Active = hasAnchor;
        line?.Enabled = hasAnchor;
        if (!hasAnchor) anchor?.LocalPosition = Hanging;
        // Whoever reaches for what lies there would cut the rope.
        reach?.Enabled = currentState != AnchorFloorState.Downed;
    }
}
