namespace Quorin;

/// <summary>Brings the third-person camera nearer and farther with the mouse wheel.</summary>
public sealed class ZoomInOutTPSCamera : Component
{
    /// <summary>One notch of the mouse wheel changes the distance by this share of <see cref="sensitivityDistance"/>.</summary>
    const float Notch = 0.01f;

    [Wired] public VirtualCamera Camera = null!;
    [Wired] public ThirdPersonAim Aim = null!;
    public float minCameraDistance = 1.5f, maxCameraDistance = 4;
    public float sensitivityDistance = 50;
    public float damping = 5;

    public float Distance { get; private set; }

    protected override void OnCreated() => Distance = Aim.Distance;

    protected override void OnFrame()
    {
        if (VirtualCamera.Highest != Camera) return;

        if (Input.Held(Key.LeftControl))
            Distance = Math.Clamp(Distance - Input.Wheel.Y * Notch * sensitivityDistance, minCameraDistance, maxCameraDistance);
        Aim.Distance = float.Lerp(Aim.Distance, Distance, Math.Clamp(Time.Delta * damping, 0, 1));
    }
}
