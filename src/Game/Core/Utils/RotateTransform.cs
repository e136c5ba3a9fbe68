namespace Quorin;

/// <summary>Turns something round and round. It takes a while to come up to speed, and to rest.</summary>
public sealed class RotateTransform : Component
{
    public Vector3 axis = Vector3.UnitY;

    /// <summary>Degrees a second, and how much is gained or lost in a second.</summary>
    public float topSpeed = 360, pickUp = 120;

    float speed;
    bool turns;

    public void StartRotate() => turns = true;
    public void StopRotate() => turns = false;
    public void StopRotateImidiately() => (turns, speed) = (false, 0);

    protected override void OnFrame()
    {
        speed = speed.Towards(turns ? topSpeed : 0, pickUp * Time.Delta);
        if (speed > 0) Object.LocalRotation *= Quaternion.CreateFromAxisAngle(axis, float.DegreesToRadians(speed * Time.Delta));
    }
}
