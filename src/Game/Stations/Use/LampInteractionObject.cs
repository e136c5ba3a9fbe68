namespace Quorin.Interaction;

public sealed class LampInteractionObject : StationInteractionObject
{
    public LampBaseBuilding lamp = null!;

    public override void Interact(Player instigator, bool forceAction)
    {
        if (!lamp.NeedAddBattery()) Switch(instigator, forceAction, lamp.ToggleSwitch);
        else if (Held(instigator) == ItemType.FlashlightBattery) PutIn(instigator, forceAction, lamp.AddBattery);
        else Explain(instigator, forceAction, "Lamp/Interaction/BatteryNeed");
    }
}
