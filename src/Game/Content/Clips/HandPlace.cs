namespace Quorin;

/// <summary>Where a wrist is, seen from the eyes, and how the forearm lies. Written for the right hand; the left one mirrors it.</summary>
/// <param name="X">Outwards.</param>
/// <param name="Pitch">Below 0 the hand is higher than the elbow.</param>
/// <param name="Yaw">Below 0 it points inwards.</param>
/// <param name="Roll">Above 0 the palm looks down.</param>
/// <param name="Bend">How far the hand tips forward against the forearm, and with it what it holds.</param>
readonly record struct HandPlace(float X, float Y, float Z, float Pitch, float Yaw, float Roll = 0, float Bend = 0)
{
    public Vector3 At => new(X, Y, Z);

    /// <summary>How the hand itself stands, seen from the eyes.</summary>
    public Quaternion Stand => Rotations.FromAngles(Pitch, Yaw, Roll) * Rotations.FromAngles(Bend, 0, 0);

    /// <summary>Moved from where it is, without turning.</summary>
    public HandPlace By(float x, float y, float z) => this with { X = X + x, Y = Y + y, Z = Z + z };
    public HandPlace Turned(float pitch, float yaw = 0, float roll = 0) => this with { Pitch = Pitch + pitch, Yaw = Yaw + yaw, Roll = Roll + roll };
    public HandPlace Tipped(float bend) => this with { Bend = Bend + bend };

    public static HandPlace Between(HandPlace a, HandPlace b, float share) => new(
        float.Lerp(a.X, b.X, share), float.Lerp(a.Y, b.Y, share), float.Lerp(a.Z, b.Z, share),
        float.Lerp(a.Pitch, b.Pitch, share), float.Lerp(a.Yaw, b.Yaw, share), float.Lerp(a.Roll, b.Roll, share), float.Lerp(a.Bend, b.Bend, share));
}
