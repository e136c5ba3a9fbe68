namespace Quorin.Weapons;

public class SignalPistol : PlayerBaseWeapon
{
    public bool CanShoot => false;
    public bool NeedReloading() => true;
    public void Shoot() { }
    public void Reload() { }

    /// <summary>What a pistol remembers in its slot.</summary>
    public sealed class SignalPistolDataSave
    {
        public int currentAmmo;
    }
}
