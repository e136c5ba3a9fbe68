namespace Quorin.Engine;

/// <summary>Lines that show developers what the game thinks: for one frame, or for some seconds.</summary>
public static class DebugDraw
{
    const int CircleParts = 24;

    static readonly List<(DebugLine Line, float Until)> lines = [];

    static DebugDraw() => GameLoop.At(FrameStage.Devices, () => lines.RemoveAll(entry => entry.Until < Time.RealNow));

    /// <summary>What the window draws this frame.</summary>
    public static IEnumerable<DebugLine> Lines => lines.Select(entry => entry.Line);

    public static void Line(Vector3 from, Vector3 to, Colour colour, float seconds = 0) =>
        lines.Add((new(from, to, colour), Time.RealNow + seconds));

    public static void Box(Vector3 centre, Vector3 half, Quaternion rotation, Colour colour, float seconds = 0)
    {
        for (var corner = 0; corner < 8; corner++)
            for (var axis = 1; axis < 8; axis <<= 1)
                if ((corner & axis) == 0) Line(Corner(corner), Corner(corner | axis), colour, seconds);

        Vector3 Corner(int bits) => centre + Vector3.Transform(
            half * new Vector3((bits & 1) * 2 - 1, (bits & 2) - 1, (bits & 4) / 2 - 1), rotation);
    }

    public static void Sphere(Vector3 centre, float radius, Colour colour, float seconds = 0)
    {
        Circle(Vector3.UnitX, Vector3.UnitY);
        Circle(Vector3.UnitY, Vector3.UnitZ);
        Circle(Vector3.UnitZ, Vector3.UnitX);

        void Circle(Vector3 a, Vector3 b)
        {
            for (var part = 0; part < CircleParts; part++) Line(Point(part), Point(part + 1), colour, seconds);

            Vector3 Point(int part)
            {
                var (sin, cos) = MathF.SinCos(MathF.Tau * part / CircleParts);
                return centre + radius * (a * cos + b * sin);
            }
        }
    }
}

public readonly record struct DebugLine(Vector3 From, Vector3 To, Colour Colour);
