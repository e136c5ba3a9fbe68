namespace Quorin.AI.Transport;

/// <summary>What can be walked on, and who may.</summary>
public sealed class TradeShipRaftTriggers : Component
{
    const float Raised = 78;

    [Wired] public WelcomeRaftTrigger WelcomeRaftTrigger = null!;
    public Collider[] raftColliders = [];

    /// <summary>The whole raft as something to wave at.</summary>
    public SceneObject hailing = null!;
    public SceneObject gangplank = null!;

    bool isOpen;

    public void SetEnableColliders(bool value)
    {
        foreach (var solid in raftColliders) solid.Enabled = value;
    }

    public void SetCanEnter(bool value)
    {
        isOpen = value;
        WelcomeRaftTrigger.SetCanEnterOnRaft(value);
    }

    /// <summary>On deck, or still above the gap.</summary>
    public bool HasGuests => WelcomeRaftTrigger.GetCountPlayerOnRaft() > 0
        || Physics.OverlapBox(gangplank.ToWorld(new(0.35f, 1, 0)), new(0.35f, 0.9f, 0.6f), Object.Rotation, LayerMask.Of(Layers.Player), new Collider[1]) > 0;

    public void ShowHailing(bool value)
    {
        if (hailing.Active == value) return;

        hailing.Active = value;
        if (value && Player.Instance is { Stats.completeTutorialSailman: false })
            TopMessagingInfoController.Instance?.ShowMessage(Texts.Get("Trade/WaveHint"), HudIcons.Boat);
    }

    protected override void OnEnabled() => gangplank.LocalAngles = new(0, 0, Raised);

    protected override void OnFrame()
    {
        var angle = Rotations.ToAngles(gangplank.LocalRotation).Z;
        gangplank.LocalAngles = new(0, 0, angle.Towards(isOpen ? 0 : Raised, 70 * Time.Delta));
    }
}
