namespace Quorin;

/// <summary>Holds the third-person camera behind its target, turned by the mouse and never inside a wall.</summary>
public sealed class ThirdPersonAim : Component
{
    const float Lowest = -50, Highest = 75;
    const float Thickness = 0.2f;

    public SceneObject target = null!;
    public float Distance = 3;
    public float Sensitivity = 2;
    public bool TakesInput = true;

    public float Yaw { get; set; }
    public float Pitch { get; set; } = 15;

    /// <summary>Goes on from where another camera looked.</summary>
    public void LookLike(SceneObject view)
    {
        Yaw = view.Angles.Y;
        Pitch = view.Angles.X > 180 ? view.Angles.X - 360 : view.Angles.X;
    }

    protected override void OnLateFrame()
    {
        if (TakesInput && InputController.Instance?.Input is { } wishes && GameManager.Instance is not { IsBlockedGame: true })
        {
            Yaw += wishes.mouseX * Sensitivity;
            Pitch = Math.Clamp(Pitch - wishes.mouseY * Sensitivity, Lowest, Highest);
        }
        Place();
    }

    void Place()
    {
        var rotation = Rotations.FromAngles(Pitch, Yaw, 0);
        var back = Vector3.Transform(-Vector3.UnitZ, rotation);
        var solid = LayerMask.Of(Layers.Default, Layers.Raft);
        var room = Physics.SphereCast(target.Position, Thickness, back, Distance, solid, out var wall) ? wall.Distance : Distance;
        Object.SetPose(target.Position + back * room, rotation);
    }
}
