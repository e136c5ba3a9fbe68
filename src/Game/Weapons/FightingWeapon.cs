namespace Quorin.Weapons;

/// <summary>A weapon that its owner also holds in the way of blows.</summary>
public abstract class FightingWeapon : PlayerBaseWeapon
{
    protected static InputControllerModel Wishes => InputController.Instance.Input;
    protected static BaseUIManager Ui => BaseUIManager.Instance;

    protected ActiveItem Slot => PlayerOwner.Inventory.activeSlot;
    protected ArmsAnimator Arms => PlayerOwner.armsAnimator;

    /// <summary>Others' weapons only show what their owners do.</summary>
    protected bool IsAtWork => wasActivate && PlayerOwner.IsLocal && GameManager.Instance is { GameState: GameState.InGame };

    /// <summary>A press belongs to what the player looks at.</summary>
    protected static bool IsHandWanted => Ui.buttonInteract.Active;

    protected bool WantsToBlock => Wishes.block && PlayerOwner.CanUseBlock;

    /// <summary>By his own will, or because his arms are tired.</summary>
    protected bool EndsBlock => Wishes.blockUp || !PlayerOwner.IsBlockDamage;

    public override void OnActivate()
    {
        base.OnActivate();
        if (PlayerOwner.IsLocal) InputController.Instance?.ResetControll();
    }

    public override void OnDeactivate()
    {
        if (!wasActivate) return;

        Arms.SetAttackAnim(false);
        PlayerOwner.IsBlockDamage = false;
        base.OnDeactivate();
    }

    /// <summary>The bag opens again, and the hotbar is back.</summary>
    protected void GiveHandsBack()
    {
        if (GameManager.Instance is { GameState: GameState.InGame }) Ui.BottomPanelWindow.OpenWindow();
        if (PlayerOwner.CanUseInventoryState) Ui.ToggleAccessMainButton(true);
        Ui.CanUseInventory = true;
    }
}
