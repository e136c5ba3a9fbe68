namespace Quorin.Weapons;

/// <summary>Light that falls on what lies ahead. It lights the way to there as well.</summary>
public sealed class LightBeam : Component
{
    const float Reach = 14, Before = 0.9f;

    /// <summary>The beam leaves along its Y, like the shaft of every tool.</summary>
    public PointLight spot = null!, way = null!;

    Player PlayerOwner => field ??= Object.InParents<Player>()!;

    protected override void OnLateFrame()
    {
        var cameras = PlayerOwner.cameraControll;
        // A body that is seen from outside holds its hand the same way, wherever its owner looks.
        var (from, ahead) = cameras.IsFPSCamera() ? (Object.Position, Object.Up) : cameras.Gaze;
        var layers = LayerManager.Instance.bowArrowLayerMask & ~LayerMask.Of(Layers.Player);
        var length = Physics.Ray(from, ahead, Reach, layers, out var hit) ? hit.Distance : Reach;
        spot.Object.Position = from + ahead * MathF.Max(0.2f, length - Before);
        way.Object.Position = from + ahead * MathF.Min(1.6f, length * 0.4f);
        // The wider it has become, the weaker it is.
        (spot.Range, spot.Intensity) = (2.6f + length * 0.35f, 2.2f - length * 0.07f);
    }
}
