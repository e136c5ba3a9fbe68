namespace Quorin;

/// <summary>Holds the third-person camera behind its target, turned by the mouse and never inside a wall.</summary>
public sealed class ThirdPersonAim : Component
{
    const float Lowest = -50, Highest = 75;
    const float Thickness = 0.2f;

    /// <summary>Waves do not reach a camera up here.</summary>
    const float DryHeight = 1.5f;

    /// <summary>What the player aims at must not hide behind his own back.</summary>
    static readonly Vector3 overShoulder = new(0.4f, 0.55f, 0);

    public SceneObject target = null!;
    public float Distance = 3;
    public float Sensitivity = 2;
    public bool TakesInput = true;

    /// <summary>From the shoulder to the camera; less than <see cref="Distance"/> where a wall is in the way.</summary>
    public float Room { get; private set; }

    public float Yaw { get; set; }
    public float Pitch { get; set; } = 15;

    /// <summary>Goes on from where another camera looked.</summary>
    public void LookLike(SceneObject view)
    {
        Yaw = view.Angles.Y;
        Pitch = Rotations.Between(0, view.Angles.X);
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
        var shoulder = target.Position + Vector3.Transform(overShoulder, Rotations.FromAngles(0, Yaw, 0));
        Room = Physics.SphereCast(shoulder, Thickness, back, Distance, solid, out var wall) ? wall.Distance : Distance;
        var place = shoulder + back * Room;
        Object.SetPose(place with { Y = MathF.Max(place.Y, DryHeight) }, rotation);
    }
}
