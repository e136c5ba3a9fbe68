namespace Quorin.Weapons;

public class Flashlight : PlayerBaseWeapon
{
    public bool CanSwitchOn => false;
    public void LoadingDataFrom(SlotModel slot) { }
    public bool NeedReloading() => true;
    public void UpdateSpriteSwitchButton() { }
    public void ToggleSwitch() { }
    public void Reload() { }

    /// <summary>What a flashlight remembers in its slot.</summary>
    public sealed class FlashlightDataSave
    {
        public bool isLight;
        public float batteryCharge = 100;
    }
}
