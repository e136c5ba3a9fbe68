namespace Quorin.Weapons;

public class Bow : PlayerBaseWeapon
{
    public static Action<ProjectileType, int>? ArrowTypeSwitched { get; set; }
    public static Action<int>? CountArrowChanged { get; set; }
    public bool CanCancelAttack => false;
}
