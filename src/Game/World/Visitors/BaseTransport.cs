namespace Quorin.AI.Transport;

/// <summary>Somebody who passes by. Whoever owns it decides when it is there; all others follow.</summary>
public abstract class BaseTransport : Component
{
    public TransportType type;

    /// <summary>Runs when the visit ends.</summary>
    public Action? onDespawnedMovementAction;
    public bool isMove;

    /// <summary>It sleeps until its first visit, so nobody has told it yet.</summary>
    protected NetView? View => field ??= Get<NetView>();

    /// <summary>Alone, or on the machine that moves it.</summary>
    protected bool IsOwn => View is not { IsMine: false };

    /// <summary>There are others to be told.</summary>
    protected bool LeadsOthers => Net.InRoom && View is { IsMine: true, ViewId: > 0 };

    public virtual bool IsMoving() => isMove;
    public virtual void StartMovement(Action? onStopMovementAction) => onDespawnedMovementAction = onStopMovementAction;

    /// <summary>It is gone at once. Whoever only rested on his way would keep all others from coming.</summary>
    public void EndVisit()
    {
        if (IsMoving()) Leave();
        else SetActive(false);
    }

    /// <summary>Somebody signals from there.</summary>
    public virtual void CheckInteract(Vector3 interactPos) { }
    public virtual bool CanInteract(Vector3 interactPos) => false;

    public bool SeePlayerInteract(Vector3 interactPos, float distanceAfterPlayer) =>
        Vector3.Dot(Object.Forward, interactPos - Object.Position) > -distanceAfterPlayer;

    public void SetActive(bool state)
    {
        if (LeadsOthers) View!.Call(nameof(RPC_SetActive), NetTarget.Others, state);
        Switch(state);
    }

    /// <summary>Ends its way, and tells who sent it.</summary>
    protected abstract void Leave();

    protected virtual void OnSetActive() { }

    /// <summary>On the owner's machine, after somebody has asked how things stand.</summary>
    protected virtual void OnCheckActiveState() { }

    protected override void OnEnabled()
    {
        if (Net.InRoom && View is { IsMine: false, ViewId: > 0 }) View.Call(nameof(RPC_CheckActiveState), NetTarget.Owner);
    }

    [NetCall(From = NetSender.Owner)]
    void RPC_SetActive(bool state) => Switch(state);

    [NetCall(From = NetSender.Anyone)]
    void RPC_CheckActiveState()
    {
        if (!IsOwn) return;

        SetActive(Object.Active);
        OnCheckActiveState();
    }

    void Switch(bool state)
    {
        Object.Active = state;
        OnSetActive();
    }
}
