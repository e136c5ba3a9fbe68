namespace Quorin.Weapons;

public class Crossbow : PlayerBaseWeapon
{
    public static Action<ProjectileType, int>? ArrowTypeSwitched { get; set; }
    public static Action<int>? CountArrowChanged { get; set; }
}
