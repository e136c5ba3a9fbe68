namespace Quorin;

/// <summary>Holds the third-person camera behind its target, turned by the mouse and never inside a wall.</summary>
public sealed class ThirdPersonAim : Component
{
    const float Lowest = -50, Highest = 75;
    const float Thickness = 0.2f;

    /// <summary>Waves do not reach a camera up here.</summary>
    const float DryHeight = 1.5f;

    /// <summary>What the player aims at must not hide behind his own back.</summary>
    const float Aside = 0.4f, Above = 0.55f;

    /// <summary>From here on down one sees over his head what floats a few steps before him.</summary>
    const float OverHisHead = 45;

    static readonly LayerMask solid = LayerMask.Of(Layers.Default, Layers.Raft);

    public SceneObject target = null!;
    public float Distance = 3;
    public float Sensitivity = 2;
    public bool TakesInput = true;

    /// <summary>1 over the right one, -1 over the left, and in between on the way.</summary>
    float shoulder = 1;
    bool isLeft;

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
        // The cork floats straight before him, behind his own back.
        if (!TakesInput) Pitch = float.Lerp(Pitch, MathF.Max(Pitch, OverHisHead), Ease.ThisFrame(4));
        Place();
    }

    void Place()
    {
        var rotation = Rotations.FromAngles(Pitch, Yaw, 0);
        var back = Vector3.Transform(-Vector3.UnitZ, rotation);
        var right = Vector3.Transform(Vector3.UnitX, rotation);
        var head = target.Position + Vector3.UnitY * Above;
        ChooseShoulder(head, right, back);
        var from = head + right * (Aside * shoulder);
        Room = RoomBehind(from, back);
        var place = from + back * Room;
        Object.SetPose(place with { Y = MathF.Max(place.Y, DryHeight) }, rotation);
    }

    /// <summary>With a wall beside him he is not seen from the next room, but over the other one.</summary>
    void ChooseShoulder(Vector3 head, Vector3 right, Vector3 back)
    {
        // Not to and fro while he walks along the wall.
        isLeft = IsHidden(isLeft ? 1.5f : 1) && !IsHidden(-1);
        shoulder = float.Lerp(shoulder, isLeft ? -1 : 1, Ease.ThisFrame(8));

        bool IsHidden(float side)
        {
            var from = right * (Aside * side);
            return IsBlocked(from * 1.25f) || IsBlocked(from + back * RoomBehind(head + from, back));
        }

        bool IsBlocked(Vector3 way) => Physics.Ray(head, way, way.Length(), solid, out _);
    }

    float RoomBehind(Vector3 from, Vector3 back) => Physics.SphereCast(from, Thickness, back, Distance, solid, out var wall) ? wall.Distance : Distance;
}
