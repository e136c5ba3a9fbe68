namespace Quorin.Weapons;

public partial class Extinguisher
{
    /// <summary>What an extinguisher remembers in its slot.</summary>
    public sealed class ExtinguisherData
    {
        /// <summary>Seconds of spraying left.</summary>
        public float fuel = 60;
    }
}
