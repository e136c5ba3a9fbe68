namespace Quorin;

/// <summary>Water that laps at one place; <see cref="PlayWaterAmbient"/> moves it.</summary>
public sealed class WaterEmb : LastingSound
{
    protected override Sound? Begin() =>
        GameManager.Instance is { IsIsland: true } ? null : AudioManager.Instance.Play(Object, "event:/Ambience/emb_water");

    protected override void OnFrame() => Playing?.Place(Object.Position);
    protected override void OnDisabled() => Playing?.Stop(fadeOut: true);
}
