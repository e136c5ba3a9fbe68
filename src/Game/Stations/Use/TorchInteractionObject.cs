namespace Quorin.Interaction;

/// <summary>Fat goes in, and then a press lights the torch or puts it out.</summary>
public sealed class TorchInteractionObject : StationInteractionObject
{
    public Torch torch = null!;

    public override void Interact(Player instigator, bool forceAction)
    {
        if (!torch.CanBurn && Held(instigator) == ItemType.CupFat)
        {
            if (!Offer(instigator, forceAction)) return;

            torch.Fill();
            TurnHeld(instigator, ItemType.CupFat, ItemType.Cup);
            Reach(instigator, Poured);
        }
        else if (torch.CanBurn)
        {
            if (!Offer(instigator, forceAction)) return;

            torch.Toggle();
            Reach(instigator, Click);
        }
        else if (instigator.IsLocal) Explain(instigator);
    }

    static void Explain(Player instigator)
    {
        BaseUIManager.Instance.EnvironmentTextController.ShowNeeds([ItemType.CupFat]);
        if (!Offer(instigator, forceAction: false)) return;

        BeginAction(instigator);
        TutorialManager.Instance?.floorTorchTutor.OrNull()?.OpenWindow();
    }
}
