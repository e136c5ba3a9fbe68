namespace Quorin;

/// <summary>Says how many metres from the eye things throw shadows in its scene.</summary>
public sealed class ShadowDistance : Component
{
    public float shadowDistance = 2000;

    protected override void OnCreated() => Quality.ShadowDistance = shadowDistance;
}
