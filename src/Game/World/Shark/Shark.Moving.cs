namespace Quorin;

// The movements its pursuits share.
public sealed partial class Shark
{
    /// <summary>Under the surface, with the fin above it, and deep enough to pass below the raft.</summary>
    internal const float ShallowHeight = -0.13f, DeepHeight = -1;

    internal float DistanceTo(SceneObject other) => Vector3.Distance(Object.Position, other.Position);
    internal void Advance(float metresASecond) => Object.Position += Object.Forward * (metresASecond * Time.Delta);
    internal void Turn(float degrees) => Object.Angles = new(0, Object.Angles.Y + degrees, 0);
    internal void SetKinematic(bool value) => cachedRigidBody.IsKinematic = value;
    internal void RiseTo(float height) => Object.Position = Object.Position with { Y = Object.Position.Y.Towards(height, speed / 2 * Time.Delta) };
    internal void KeepInDepth() => Object.Position = Object.Position with { Y = Math.Clamp(Object.Position.Y, DeepHeight, ShallowHeight) };

    /// <summary>Its place is that of what it bit into.</summary>
    internal void HoldOn(SceneObject point)
    {
        Object.SetPose(point.Position, point.Rotation);
        SetKinematic(true);
    }

    /// <summary>Turns the faster, the farther the goal.</summary>
    internal void TurnTowards(Vector3 goal)
    {
        var way = (goal - Object.Position) with { Y = 0 };
        Object.Forward = Vector3.Lerp(Object.Forward, way, Math.Clamp(2 * Time.Delta, 0, 1));
    }
}
