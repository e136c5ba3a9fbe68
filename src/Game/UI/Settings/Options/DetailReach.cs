namespace Quorin.UI.Windows;

/// <summary>Two settings say how soon far things become coarser.</summary>
static class DetailReach
{
    static readonly float[] shares = [1, 0.75f, 0.5f];

    static float byModel = 1, byDistance = 1;

    public static void SetModelQuality(ModelQualityType quality) => Take(ref byModel, (int)quality);
    public static void SetLodBias(LodBiasType bias) => Take(ref byDistance, (int)bias);

    static void Take(ref float part, int step)
    {
        if (step >= shares.Length) return;

        part = shares[step];
        Quality.ViewDistance = byModel * byDistance;
    }
}
