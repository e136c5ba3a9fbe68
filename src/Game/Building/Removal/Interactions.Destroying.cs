namespace Quorin.Interaction;

// Taking pieces down with the axe.
public partial class Interactions
{
    const float ChopReach = 3;

    /// <summary>Whoever clicks twice at a table would fell the tile below it as well. Who looks elsewhere means the next piece.</summary>
    const float DoubleClick = 0.5f, SameLook = 0.99f;

    (float At, Vector3 Way) lastBlow = (float.NegativeInfinity, default);

    /// <summary>The axe has taken down what lies ahead.</summary>
    public void OnFelled() => lastBlow = (Time.Now, PlayerOwner.cameraControll.Gaze.Way);

    public void HandleDestroying()
    {
        var (eyes, way) = PlayerOwner.cameraControll.Gaze;
        // A hand that takes something holds no axe, and whoever presses once more then would fell the net or the tile below it.
        // He may have turned to the next piece before the hand is done.
        if (PlayerOwner.armsAnimator.BlockChangeActiveItem) lastBlow = (Time.Now, doActionFrame ? way : lastBlow.Way);
        var target = CanChop && !IsSecondClick(lastBlow) && !IsSecondClick(lastWindow) && Physics.Ray(eyes, way, ChopReach, LayerManager.Instance.destructableLayerMask, out var hit) ? hit.Collider.Get<IDestructable>() : null;
        Ui.chopButton.Active = target is not null;
        if (target is not null && InputController.Instance.Input.chopUp && !InputController.Instance.IsClickUpUI()) target.DestroyObject(PlayerOwner);
    }

    bool IsSecondClick((float At, Vector3 Way) first) => Time.Now - first.At < DoubleClick && Vector3.Dot(PlayerOwner.cameraControll.Gaze.Way, first.Way) > SameLook;

    bool CanChop => !doActionFrame && destroyMode && !Ui.OffersUse && PlayerOwner.InteractWithToolsState
        && !PlayerOwner.armsAnimator.BlockChangeActiveItem
        && PlayerOwner.Inventory.activeSlot.slotModel is { } slot && slot.IsItemType(ItemType.Axe);
}
