namespace Quorin;

public sealed class CraftSlotUI : ArtifactSlotUI
{
    public required CraftReceipt receipt;

    public override Receipt Recipe => receipt;
    public override bool IsNew => Badges?.IsNewCraft(OutputType) ?? false;
    static CraftNotificationController? Badges => CraftNotificationController.Instance;

    public override void OnOpened() => Badges?.Register(OutputType);
    public override void OnLookedAt() => Badges?.Unregister(OutputType);

    public override void OnKnown(bool known)
    {
        if (known) Badges?.AddKnowCraft(OutputType);
        else Badges?.RemoveKnowCraft(OutputType);
    }

    public override void Select()
    {
        base.Select();
        ItemInfoPanelManager.Instance.crafting.ItemToggle(OutputType, true);
    }
}
