namespace Quorin.Interaction;

// Which buttons the thing in the hand has, and what they do.
public partial class Interactions
{
    bool IsStaying => PlayerOwner.CurrentState == PlayerState.Stay;

    public void HandleUsing()
    {
        if (lastInteractionObject.IsAlive() && InteractionObjectId != Nobody)
        {
            RestTools();
            return;
        }
        OfferWater(IsStaying && HandleWater());
        HandleMelee();
        HandleBow();
        HandleSignalPistol();
        HandleFlashlight();
    }

    /// <summary>The arms have reached the furthest point of a thrust.</summary>
    public void Attack()
    {
        BaseSpear spear = PlayerOwner.metalSpear.Object.Active ? PlayerOwner.metalSpear : PlayerOwner.spear;
        spear.Thrust();
    }

    /// <summary>A press belongs to what the player looks at, not to the tool.</summary>
    void RestTools()
    {
        offersWater = false;
        ShowFight(false, false);
        Hide(Hud.buttonExinguish, Hud.buttonReload, Hud.buttonShot, Hud.buttonBowAttack, Hud.buttonArrowTypeSwitch, Hud.buttonReloadFlashlight, Hud.buttonSwitchLight);
        PlayerOwner.armsAnimator.SetAttackAnim(false);
        PlayerOwner.IsBlockDamage = false;
    }

    void HandleMelee()
    {
        var item = IsStaying ? HeldItem : ItemType.None;
        var isSpear = item is ItemType.Spear or ItemType.MetalSpear;
        var strikes = isSpear || item is >= ItemType.Katana and <= ItemType.Whip;
        ShowFight(strikes, strikes || item is ItemType.Bow or ItemType.Crossbow);
        Hud.buttonExinguish.Active = item == ItemType.Extinguisher;

        if (isSpear) HandleSpear();
        else if (item == ItemType.Extinguisher && !doActionFrame) PlayerOwner.extinguisher.OnUsing();
    }

    void HandleSpear()
    {
        var input = InputController.Instance.Input;
        if (!doActionFrame && input.block && PlayerOwner.CanUseBlock) PlayerOwner.IsBlockDamage = true;
        else if (!doActionFrame && input.blockUp) PlayerOwner.IsBlockDamage = false;
        else PlayerOwner.armsAnimator.SetAttackAnim(!doActionFrame && input.action && !Hud.buttonInteract.Active && !PlayerOwner.IsBlockDamage);
    }

    void HandleBow()
    {
        var isOut = IsStaying && HeldItem is ItemType.Bow or ItemType.Crossbow;
        Hud.buttonBowAttack.Active = Hud.buttonArrowTypeSwitch.Active = isOut;
        if (isOut) Hud.cancelActionButton.Active = PlayerOwner.bow.CanCancelAttack;
    }

    void HandleSignalPistol()
    {
        var pistol = PlayerOwner.signalPistol;
        if (!IsStaying || HeldItem != ItemType.SignalPistol) Hide(Hud.buttonReload, Hud.buttonShot);
        else if (pistol.CanShoot) OfferShot(Hud.buttonShot, Hud.buttonReload, pistol.Shoot);
        else if (pistol.NeedReloading()) OfferReload(Hud.buttonReload, Hud.buttonShot, pistol.Reload);
    }

    void HandleFlashlight()
    {
        var light = PlayerOwner.flashlight;
        if (!IsStaying || HeldItem != ItemType.Flashlight)
        {
            Hide(Hud.buttonReloadFlashlight, Hud.buttonSwitchLight);
            return;
        }
        light.UpdateSpriteSwitchButton();
        if (light.CanSwitchOn) OfferShot(Hud.buttonSwitchLight, Hud.buttonReloadFlashlight, light.ToggleSwitch);
        else if (light.NeedReloading()) OfferReload(Hud.buttonReloadFlashlight, Hud.buttonSwitchLight, light.Reload);
    }

    void OfferShot(SceneObject button, SceneObject other, Action act) =>
        Offer(button, other, InputController.Instance.Input.shootUp && !InputController.Instance.IsClickUpUI(), act);

    void OfferReload(SceneObject button, SceneObject other, Action act) =>
        Offer(button, other, InputController.Instance.Input.reloadDown && !InputController.Instance.IsClickDownUI(), act);

    void Offer(SceneObject button, SceneObject other, bool isPressed, Action act)
    {
        (button.Active, other.Active) = (true, false);
        if (!isPressed || doActionFrame) return;

        doActionFrame = true;
        act();
    }

    static void ShowFight(bool attack, bool block) => (Hud.buttonAttack.Active, Hud.buttonBlock.Active) = (attack, block);

    static void Hide(params ReadOnlySpan<SceneObject> buttons)
    {
        foreach (var button in buttons) button.Active = false;
    }
}
