namespace Quorin.UI;

/// <summary>A meal in the player's hands, from the first bite to the last.</summary>
public abstract class BaseFoodHandItem(ItemType animation, string sound, params ItemType[] others) : Component
{
    /// <summary>Objects shown together with the meal.</summary>
    public SceneObject[] activateObjects = [];

    Player? playerOwner;
    int lastSelectedItem;

    public ItemType[] Foods { get; } = [animation, .. others];
    public string Sound { get; } = $"event:/Character/{sound}";

    public Player PlayerOwner
    {
        get => (playerOwner ??= Object.InParents<Player>())!;
        set => playerOwner = value;
    }

    public virtual void OnBeginEatAnimation()
    {
        var arms = PlayerOwner.armsAnimator;
        if (PlayerOwner.IsLocal)
        {
            lastSelectedItem = arms.AnimItemType;
            arms.EatAnimNow = true;
        }
        arms.EatAnim(animation);
    }

    /// <summary>Only now is the meal eaten.</summary>
    public virtual void OnEndEatAnimation()
    {
        Object.Active = false;
        if (!PlayerOwner.IsLocal) return;

        PlayerOwner.armsAnimator.AnimItemType = lastSelectedItem;
        PlayerOwner.FoodController.ClaimEatThings();
        if (lastSelectedItem == (int)ItemType.Bandage && PlayerOwner.Inventory.activeSlot.slotModel is { Quantity: < 1 })
            BaseUIManager.Instance?.BottomPanelWindow.NextFilledSlot();
    }

    public void OnActivate()
    {
        Object.Active = true;
        foreach (var part in activateObjects) part.Active = true;
    }
}
