using Jitter2.Collision.Shapes;
using Jitter2.LinearMath;

namespace Quorin.Engine;

/// <summary>Stands for a whole compound in the simulation, which learns only its bounds; <see cref="ContactFinder"/> looks inside.</summary>
sealed class CompoundShape(Compound compound) : RigidBodyShape
{
    public Compound Compound { get; } = compound;

    public override void CalculateBoundingBox(in JQuaternion orientation, in JVector position, out JBoundingBox box)
    {
        var solid = Compound.Solid;
        var bounds = solid.Bounds.Placed(position, orientation).Grown(Vector3.Abs(solid.Velocity) * Time.Step);
        box = new JBoundingBox(bounds.Min, bounds.Max);
    }

    public override void SupportMap(in JVector direction, out JVector result)
    {
        var bounds = Compound.Solid.Bounds;
        result = new JVector(
            direction.X < 0 ? bounds.Min.X : bounds.Max.X,
            direction.Y < 0 ? bounds.Min.Y : bounds.Max.Y,
            direction.Z < 0 ? bounds.Min.Z : bounds.Max.Z);
    }

    public override void GetCenter(out JVector point) => point = Compound.Solid.Bounds.Centre;
}
