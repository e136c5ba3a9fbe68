namespace Quorin.Weapons;

public partial class Flashlight
{
    /// <summary>What a flashlight remembers in its slot.</summary>
    public sealed class FlashlightDataSave
    {
        public bool isLight;
        public float batteryCharge = 100;
    }
}
