namespace Quorin.Weapons;

public class Extinguisher : PlayerBaseWeapon
{
    public void OnUsing() { }

    /// <summary>What an extinguisher remembers in its slot.</summary>
    public sealed class ExtinguisherData
    {
        /// <summary>Seconds of spraying left.</summary>
        public float fuel = 60;
    }
}
