using Jitter2.Collision;
using Jitter2.LinearMath;

namespace Quorin.Engine;

static class Overlap
{
    public static bool Exists<TA, TB>(in TA a, Vector3 atA, Quaternion turnA, in TB b, Vector3 atB, Quaternion turnB)
        where TA : ISupportMappable where TB : ISupportMappable =>
        NarrowPhase.Overlap(a, b, turnA, turnB, JVector.Zero, atB - atA);

    /// <summary>How far and which way the first shape must go to be out of the second.</summary>
    public static bool Depth<TA, TB>(
        in TA a, Vector3 atA, Quaternion turnA, in TB b, Vector3 atB, Quaternion turnB, out Vector3 wayOut, out float depth, out Vector3 point)
        where TA : ISupportMappable where TB : ISupportMappable
    {
        var found = NarrowPhase.MprEpa(a, b, turnA, turnB, JVector.Zero, atB - atA, out _, out var onB, out var normal, out depth);
        wayOut = -(Vector3)normal;
        point = atA + (Vector3)onB;
        return found && depth > 0;
    }
}
