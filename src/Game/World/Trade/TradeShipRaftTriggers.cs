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
        || QuorinPlayerManager.Players.Exists(player => IsOverGap(player.fpsController.Object.Position));

    public void ShowHailing(bool value)
    {
        if (hailing.Active == value) return;

        hailing.Active = value;
        if (value && Player.Instance is { Stats.completeTutorialSailman: false })
            TopMessagingInfoController.Instance?.ShowMessage(Texts.Get("Trade/WaveHint"), HudIcons.Boat);
    }

    /// <summary>The far end of the plank lies on the player's own deck, where nobody is a guest.</summary>
    bool IsOverGap(Vector3 body) =>
        gangplank.Parent!.ToLocal(body) - gangplank.LocalPosition is { X: > 0 and < 0.75f, Y: > 0.5f, Z: > -0.6f and < 0.6f };

    protected override void OnEnabled() => gangplank.LocalAngles = new(0, 0, Raised);

    protected override void OnFrame()
    {
        var angle = Rotations.ToAngles(gangplank.LocalRotation).Z;
        gangplank.LocalAngles = new(0, 0, angle.Towards(isOpen ? 0 : Raised, 70 * Time.Delta));
    }
}
