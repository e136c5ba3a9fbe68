namespace Quorin.Weapons;

public partial class Axe : PlayerBaseWeapon;
public partial class Hammer : PlayerBaseWeapon;
public partial class Spear : PlayerBaseWeapon;
public partial class MetalSpear : PlayerBaseWeapon;
public partial class MetalFishingRod : FishingRod;
public partial class SignalPistol : PlayerBaseWeapon
{
    public bool CanShoot => false;
    public bool NeedReloading() => true;
}
public partial class Bow : PlayerBaseWeapon
{
    public static Action<ProjectileType, int>? ArrowTypeSwitched { get; set; }
    public static Action<int>? CountArrowChanged { get; set; }
}
public partial class Extinguisher : PlayerBaseWeapon;
public partial class Compas : PlayerBaseWeapon
{
    public void OnPreDeactivate() { }
}
public partial class Flashlight : PlayerBaseWeapon
{
    public void LoadingDataFrom(SlotModel slot) { }
    public bool NeedReloading() => true;
}
public partial class Bait : PlayerBaseWeapon;
public partial class Bucket : PlayerBaseWeapon
{
    public void ToggleWater(bool value) { }
}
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
