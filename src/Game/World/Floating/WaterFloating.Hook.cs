namespace Quorin.Pickable;

// Caught by a hook: held by the rope, pulled while the player hauls, and released at the raft.
public sealed partial class WaterFloating
{
    const float RopeLength = 35, LiftSpeed = 0.6f;

    /// <summary>Seconds in which a hand that still hauls can reach for the catch, and in which it then waits beside the deck.</summary>
    const float OnHookAtRaft = 0.5f, BesideRaft = 30;

    /// <summary>A hook holds it.</summary>
    public bool Hooked;

    bool forcePulling;
    Player? instigator;
    float heldAtRaft, waiting;

    bool IsNetworked => networkView is { ViewId: > 0 };

    /// <summary>The hook of the player at this machine has touched it.</summary>
    public void OnHooked()
    {
        var player = Player.Instance;
        if (Hooked || onRaft || player.hook.hookedItem.IsAlive()) return;

        player.hook.hookedItem = this;
        HoldHook(player.hook);
        heldAtRaft = 0;
        SetHookedState(true);
        player.Stats.AddExp(AddExpType.HookedItem, 1);
        AudioManager.Instance?.Play("event:/Character/Items/pl_hook");
        instigator = player;
    }

    public void SetHookedState(bool state)
    {
        Hooked = state;
        if (IsNetworked) networkView!.Call(nameof(RPC_SetHookedState), NetTarget.Others, state);
    }

    public void UnHook(bool damagedHook)
    {
        ReleaseHook(damagedHook);
        if (IsNetworked) networkView!.Call(nameof(RPC_UnHook), NetTarget.Others, damagedHook);
    }

    /// <summary>Somebody takes it by hand.</summary>
    public void TakeOffHook(bool damagedHook)
    {
        if (Hooked) EndCatch(damagedHook);
    }

    /// <summary>Hook and catch part, here and on all other machines.</summary>
    void EndCatch(bool damagedHook)
    {
        SetHookedState(false);
        UnHook(damagedHook);
    }

    /// <summary>The player at this machine begins or stops to haul.</summary>
    public void SetPullingState(bool pullingState)
    {
        var puller = Player.Instance;
        BePulled(pullingState, puller);
        if (IsNetworked) networkView!.Call(nameof(RPC_SetPullingState), NetTarget.Others, pullingState, QuorinPlayerManager.GetNetViewID(puller));
    }

    [NetCall(From = NetSender.Anyone)]
    public void RPC_SetHookedState(bool state, NetInfo info)
    {
        Hooked = state;
        // Who had it before may have left, and he may leave before he hauls.
        if (state) instigator = QuorinPlayerManager.GetPlayerByActorNumber(info.Sender.Number);
    }

    [NetCall(From = NetSender.Anyone)]
    public void RPC_UnHook(bool damagedHook) => ReleaseHook(damagedHook);

    [NetCall(From = NetSender.Anyone)]
    public void RPC_SetPullingState(bool pullingState, int instigatorViewId, NetInfo info)
    {
        var puller = QuorinPlayerManager.GetPlayerByNetViewID(instigatorViewId);
        if (puller?.Get<NetView>()?.Owner != info.Sender) return;

        BePulled(pullingState, puller);
        if (!pullingState || instigator is not { IsLocal: false } other) return;

        if (!other.hook.IsInitialized)
        {
            other.hook.Object.Active = true;
            other.hook.OnActivate(other.Inventory.activeSlot.slotModel?.IsItemType(ItemType.HookWithRopeDurable) ?? false);
        }
        other.hook.hookedItem = this;
        HoldHook(other.hook);
    }

    /// <summary>All see it come to the same player, so nobody needs to tell where it is.</summary>
    void BePulled(bool isPulled, Player? by)
    {
        (forcePulling, instigator) = (isPulled, by);
        smoothPositionView?.DisableSync = isPulled;
    }

    void HoldHook(Hook hook)
    {
        hook.SetParent(Object);
        hook.Object.LocalPosition = center?.LocalPosition ?? Vector3.Zero;
    }

    void ReleaseHook(bool damagedHook)
    {
        if (damagedHook) waiting = BesideRaft;
        if (instigator is { IsLocal: false } other && other.IsAlive()) other.hook.RPC_SetParentHand();
        if (!Player.HasInstance || Player.Instance.hook.hookedItem != this) return;

        Player.Instance.hook.UnParent();
        Player.Instance.hook.PickupHook(damagedHook);
    }

    /// <summary>Moves towards whoever hauls; false when nobody does.</summary>
    bool FollowHook(float seconds)
    {
        if (!instigator.IsAlive() || !forcePulling && !IsHauledHere()) return false;

        if (instigator.hook.death) SetHookedState(false);
        if (onRaft) return true;

        var way = (instigator.fpsController.Object.Position - Object.Position) with { Y = 0 };
        if (way != Vector3.Zero) Object.Position += Vector3.Normalize(way) * (instigator.hook.HaulSpeed * seconds);
        return true;
    }

    bool IsHauledHere() => Hooked && instigator!.IsLocal && instigator.fpsController.onRaft && InputController.Instance is { Input.hook: true };

    /// <summary>It has come in. Whoever hauled it decides when the hook lets go.</summary>
    void LieAtRaft(float seconds)
    {
        onRaft = true;
        if (instigator.IsAlive() && (!instigator.IsLocal || IsHauledHere() && (heldAtRaft += seconds) < OnHookAtRaft)) return;

        EndCatch(damagedHook: true);
    }

    /// <summary>On the hook or brought in by it, a catch lies where hands can reach it.</summary>
    void StayAfloat(float seconds)
    {
        (isFloating, isDiving) = (true, false);
        currentDepth = currentDepth.Towards(Surface, LiftSpeed * seconds);
        if (Hooked || (waiting -= seconds) > 0) return;

        // Nobody wanted it: the current takes it on, below the raft.
        onRaft = goDown = triggersIn > 0;
    }

    void LetGoWhenFar()
    {
        if (instigator is null) return;
        if (!instigator.IsAlive())
        {
            // He has left over it, as everybody sees for himself. Somebody else may want it.
            BePulled(false, null);
            Hooked = false;
            return;
        }
        if (Vector3.Distance(Object.Position, instigator.fpsController.Object.Position) < RopeLength && !instigator.hook.death) return;

        EndCatch(damagedHook: false);
        if (instigator.IsLocal) BaseUIManager.Instance?.BottomPanelWindow.OpenWindow();
    }
}
