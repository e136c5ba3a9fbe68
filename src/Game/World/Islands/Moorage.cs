namespace Quorin.Island;

/// <summary>Where the kayak lies in the shallows. Little of a wave gets there, whatever the storm.</summary>
public sealed class Moorage : Component
{
    const float Draught = 0.09f, Calm = 0.3f;

    WaveObjectMover? openSea;
    SceneObject? kayak;

    public void Moor(SceneObject kayak)
    {
        this.kayak = kayak;
        openSea = kayak.Get<WaveObjectMover>();
        openSea?.Enabled = false;
    }

    protected override void OnFrame()
    {
        if (!kayak.IsAlive() || WeatherManager.Instance is not { } weather) return;

        var (height, tilt) = SeaWave.At(Object.Position, weather);
        kayak.SetPose(Object.Position with { Y = IslandGround.Water - Draught + Calm * height }, Rotations.FromAngles(0, 0, Calm * tilt) * Object.Rotation);
    }

    /// <summary>The next crew may take the same kayak out to sea.</summary>
    protected override void OnDestroyed()
    {
        if (openSea.IsAlive()) openSea.Enabled = true;
    }
}
