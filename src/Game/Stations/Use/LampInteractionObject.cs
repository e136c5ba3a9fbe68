namespace Quorin.Interaction;

public sealed class LampInteractionObject : StationInteractionObject
{
    public LampBaseBuilding lamp = null!;

    public override void Interact(Player instigator, bool forceAction)
    {
        if (!Offer(instigator, forceAction)) return;

        if (!lamp.NeedAddBattery())
        {
            lamp.ToggleSwitch();
            Reach(instigator, Click);
        }
        else if (Held(instigator) == ItemType.FlashlightBattery) PutIn(instigator, lamp.AddBattery);
        else
        {
            BeginAction(instigator);
            if (instigator.IsLocal) TopMessagingInfoController.Instance?.ShowMessage(Texts.Get("Lamp/Interaction/BatteryNeed"));
        }
    }
}
