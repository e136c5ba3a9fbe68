namespace Quorin.Weapons;

public partial class SignalPistol
{
    /// <summary>What a pistol remembers in its slot.</summary>
    public sealed class SignalPistolDataSave
    {
        public int currentAmmo;
    }
}
