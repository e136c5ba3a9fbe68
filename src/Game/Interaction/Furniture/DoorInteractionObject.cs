namespace Quorin.Interaction;

/// <summary>A door or flap on hinges. It may want a key, but only once.</summary>
public sealed class DoorInteractionObject : InteractionObject
{
    const float SecondsToSwing = 1;

    public bool closed = true;
    public ItemType needItemPlayerInventory;

    /// <summary>What swings.</summary>
    [Wired] public SceneObject doorTransform = null!;

    public float closeYRot = 105, openYRot;

    /// <summary>Told whether the door has only just been hung.</summary>
    public Action<bool>? changeState;

    /// <summary>Somebody has used it since this player is here.</summary>
    bool wasUsed;

    float Yaw => closed ? closeYRot : openYRot;

    public bool CanInteractDoor(Player instigator) =>
        needItemPlayerInventory == ItemType.None || instigator.Inventory.HasInventoryItem(needItemPlayerInventory);

    public override bool CanInteract(float distanceHit, Player player) => !YieldsTo(player) && base.CanInteract(distanceHit, player);

    public override void Interact(Player instigator, bool forceAction)
    {
        if (!Offer(instigator, forceAction)) return;

        BeginAction(instigator);
        if (!CanInteractDoor(instigator))
        {
            if (instigator.IsLocal) TopMessagingInfoController.Instance?.ShowMessage(Texts.Get("Quest/DoorLocked"));
            return;
        }
        if (needItemPlayerInventory != ItemType.None) Unlock(instigator);
        instigator.armsAnimator.PlaceAnimation(() =>
        {
            PlayFor(instigator, "event:/Character/Items/env_open_storage");
            Swing();
        }, null);
    }

    public override void RPC_Interact(object[] data)
    {
        if (data is [int key, ..]) needItemPlayerInventory = (ItemType)key;
        // Whoever joins finds the door as it stands. After that every use is seen, and older news must not turn it back.
        if (data is [_, bool isClosed] && isClosed != closed && !wasUsed) Swing();
    }

    public override void UpdateRemoteInteractionObject() =>
        Player.Instance?.AdditionalRPCs.OrNull()?.UpdateInteractionObject(this, [(int)needItemPlayerInventory, closed]);

    /// <summary>At once, as on a new one.</summary>
    public void Shut()
    {
        Tween.KillTarget(doorTransform);
        (closed, wasUsed) = (true, false);
        doorTransform.SetYLocalRotation(Yaw);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        doorTransform.SetYLocalRotation(Yaw);
        changeState?.Invoke(true);
    }

    void Unlock(Player instigator)
    {
        instigator.Inventory.RemoveItems([(int)needItemPlayerInventory], [1]);
        needItemPlayerInventory = ItemType.None;
        if (!instigator.IsLocal) return;

        BaseUIManager.Instance.BottomPanelWindow.UpdateViewAllSlots();
        UpdateRemoteInteractionObject();
    }

    void Swing()
    {
        (closed, wasUsed) = (!closed, true);
        var angles = doorTransform.LocalAngles;
        Tween.KillTarget(doorTransform);
        Tween.TurnLocal(doorTransform, Rotations.FromAngles(angles.X, Yaw, angles.Z), SecondsToSwing);
        changeState?.Invoke(false);
    }
}
