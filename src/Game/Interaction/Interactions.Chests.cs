namespace Quorin.Interaction;

public partial class Interactions
{
    /// <summary>The chest whose contents the window shows.</summary>
    public Chest? OpenedChest { get; set; }

    public void OnCloseChest()
    {
        if (OpenedChest.OrNull() is { } chest)
        {
            chest.ActiveUser = null;
            PlayerOwner.AdditionalRPCs.OrNull()?.UpdateChest(chest);
        }
        OpenedChest = null;
    }
}
