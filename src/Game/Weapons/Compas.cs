namespace Quorin.Weapons;

public class Compas : PlayerBaseWeapon
{
    public void OnPreDeactivate() { }
}
