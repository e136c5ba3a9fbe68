namespace Quorin.Weapons;

public partial class SignalPistol : PlayerBaseWeapon
{
    public bool CanShoot => false;
    public bool NeedReloading() => true;
    public void Shoot() { }
    public void Reload() { }
}
public partial class Bow : PlayerBaseWeapon
{
    public static Action<ProjectileType, int>? ArrowTypeSwitched { get; set; }
    public static Action<int>? CountArrowChanged { get; set; }
    public bool CanCancelAttack => false;
}
public partial class Extinguisher : PlayerBaseWeapon
{
    public void OnUsing() { }
}
public partial class Compas : PlayerBaseWeapon
{
    public void OnPreDeactivate() { }
}
public partial class Flashlight : PlayerBaseWeapon
{
    public bool CanSwitchOn => false;
    public void LoadingDataFrom(SlotModel slot) { }
    public bool NeedReloading() => true;
    public void UpdateSpriteSwitchButton() { }
    public void ToggleSwitch() { }
    public void Reload() { }
}
public partial class Bait : PlayerBaseWeapon;
public partial class Crossbow : PlayerBaseWeapon
{
    public static Action<ProjectileType, int>? ArrowTypeSwitched { get; set; }
    public static Action<int>? CountArrowChanged { get; set; }
}
public partial class Katana : PlayerBaseWeapon;
public partial class Knukle : PlayerBaseWeapon;
public partial class Mace : PlayerBaseWeapon;
public partial class ThrowingAxe : PlayerBaseWeapon;
public partial class Whip : PlayerBaseWeapon;
public partial class Brush : PlayerBaseWeapon;
