namespace Quorin;

/// <summary>Shows the dead whom they watch: over his shoulder, but never from behind a wall.</summary>
public sealed class SpectatorEye : Component
{
    const float FromWall = 0.25f;

    static readonly Vector3 behind = new(0.5f, 0.35f, -2.1f);

    public static SceneObject AddTo(SceneObject head)
    {
        var eye = new SceneObject("Spectator", head) { Active = false };
        eye.Add(new Camera { Order = 40, FieldOfView = 65, Layers = ~LayerMask.Of(Layers.FirstPerson) });
        eye.Add<SpectatorEye>();
        return eye;
    }

    protected override void OnLateFrame()
    {
        var (head, length) = (Object.Parent!, behind.Length());
        var way = Vector3.Transform(behind, head.Rotation) / length;
        Object.Position = head.Position + way * (Physics.Ray(head.Position, way, length + FromWall, LayerManager.Instance.raftLayerMask, out var wall) ? wall.Distance - FromWall : length);
    }
}
