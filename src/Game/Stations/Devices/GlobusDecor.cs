namespace Quorin;

/// <summary>A globe that somebody has set spinning.</summary>
public sealed class GlobusDecor : Component
{
    /// <summary>Degrees a second at the end; it begins faster.</summary>
    const float speed = 90;

    public void RotateGlobe()
    {
        Tween.KillTarget(Object);
        float angle = Random.Shared.Between(180, 360);
        Tween.TurnBy(Object, new(0, angle, 0), angle / speed);
    }
}
