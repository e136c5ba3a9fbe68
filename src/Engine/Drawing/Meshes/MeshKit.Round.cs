namespace Quorin.Engine;

public sealed partial class MeshKit
{
    /// <summary>A shape turned about the Y axis, given as radius and height from bottom to top. Ends are closed where the radius is not 0.</summary>
    public MeshKit Lathe(int sides, Colour colour, params ReadOnlySpan<(float Radius, float Y)> profile)
    {
        BeginShape();
        sides = Simpler(sides);
        Span<Vector3> top = stackalloc Vector3[sides], bottom = stackalloc Vector3[sides];
        for (var i = 0; i < sides; i++)
        {
            float from = i * MathF.Tau / sides, to = (i + 1) * MathF.Tau / sides;
            var stave = Vary(colour, 0.05f);
            for (var k = 0; k + 1 < profile.Length; k++)
                Ring(from, to, profile[k], profile[k + 1], stave);
            top[sides - 1 - i] = OnCircle(from, profile[^1]);
            bottom[i] = OnCircle(from, profile[0]);
        }
        if (profile[^1].Radius > 0) Facet(Shade(colour, 1.12f), top);
        if (profile[0].Radius > 0) Facet(Shade(colour, 0.8f), bottom);
        return this;
    }

    /// <summary>A trunk lying along Z. <paramref name="cut"/> is the colour of its ends.</summary>
    public MeshKit Log(float radius, float length, Colour bark, Colour cut, int sides = 8)
    {
        BeginShape();
        grain = GrainOf(bark, radius, radius, length);
        sides = Simpler(sides);
        Span<Vector3> near = stackalloc Vector3[sides], far = stackalloc Vector3[sides];
        for (var i = 0; i < sides; i++)
        {
            var angle = i * MathF.Tau / sides;
            var wobble = radius * (1 + Jitter(0.06f));
            near[i] = new(MathF.Cos(angle) * wobble, MathF.Sin(angle) * wobble, -length / 2);
            far[i] = near[i] with { Z = length / 2 };
        }
        for (var i = 0; i < sides; i++)
        {
            var next = (i + 1) % sides;
            Quad(near[i], near[next], far[next], far[i], Vary(bark, 0.1f));
        }
        Facet(cut, far);
        near.Reverse();
        Facet(cut, near);
        return this;
    }

    /// <summary>A rope or pipe through the given points.</summary>
    public MeshKit Tube(float radius, Colour colour, int sides, params ReadOnlySpan<Vector3> path)
    {
        BeginShape();
        sides = isCoarse ? 3 : sides;
        Span<Vector3> before = stackalloc Vector3[sides], ring = stackalloc Vector3[sides];
        for (var k = 0; k < path.Length; k++)
        {
            var along = Vector3.Normalize(path[Math.Min(k + 1, path.Length - 1)] - path[Math.Max(k - 1, 0)]);
            var side = Vector3.Normalize(Vector3.Cross(along, MathF.Abs(along.Y) < 0.9f ? Vector3.UnitY : Vector3.UnitX));
            var up = Vector3.Cross(side, along);
            for (var i = 0; i < sides; i++)
            {
                var (sin, cos) = MathF.SinCos(i * MathF.Tau / sides);
                ring[i] = path[k] + (side * cos + up * sin) * radius;
            }
            if (k > 0)
                for (var i = 0; i < sides; i++)
                    Quad(before[i], ring[i], ring[(i + 1) % sides], before[(i + 1) % sides], Shade(colour, k % 2 == 0 ? 1 : 0.88f));
            ring.CopyTo(before);
        }
        return this;
    }

    /// <summary>A rope that hangs between two points.</summary>
    public MeshKit Rope(Vector3 from, Vector3 to, float sag, Colour colour, float radius = 0.02f, int pieces = 8)
    {
        if (isCoarse) pieces = Math.Min(pieces, 3);
        Span<Vector3> path = stackalloc Vector3[pieces + 1];
        for (var i = 0; i <= pieces; i++)
        {
            var t = i / (float)pieces;
            path[i] = Vector3.Lerp(from, to, t) - new Vector3(0, sag * 4 * t * (1 - t), 0);
        }
        return Tube(radius, colour, 5, path);
    }

    /// <summary>A body along Z with oval cross-sections, from front to back: a fish, a boat. Back and belly have colours of their own.</summary>
    public MeshKit Hull(int sides, Colour back, Colour belly, params ReadOnlySpan<(float Z, float HalfWidth, float Top, float Bottom)> sections)
    {
        BeginShape();
        sides = Simpler(sides);
        for (var k = 0; k + 1 < sections.Length; k++)
            for (var i = 0; i < sides; i++)
            {
                float from = i * MathF.Tau / sides, to = (i + 1) * MathF.Tau / sides;
                var height = MathF.Sin((from + to) / 2);
                Quad(OnOval(from, sections[k]), OnOval(from, sections[k + 1]), OnOval(to, sections[k + 1]), OnOval(to, sections[k]),
                    Vary(height < -0.25f ? belly : back, 0.05f));
            }
        return this;
    }

    public MeshKit Ball(float radius, Colour colour, int sides = 8) => Lathe(sides, colour,
        (0, -radius), (radius * 0.7f, -radius * 0.7f), (radius, 0), (radius * 0.7f, radius * 0.7f), (0, radius));

    int Simpler(int sides) => isCoarse ? Math.Max(4, sides / 2) : sides;

    void Ring(float from, float to, (float Radius, float Y) low, (float Radius, float Y) high, Colour colour) =>
        Quad(OnCircle(from, low), OnCircle(from, high), OnCircle(to, high), OnCircle(to, low), colour);

    static Vector3 OnOval(float angle, (float Z, float HalfWidth, float Top, float Bottom) section)
    {
        var (sin, cos) = MathF.SinCos(angle);
        float middle = (section.Top + section.Bottom) / 2, half = (section.Top - section.Bottom) / 2;
        return new(cos * section.HalfWidth, middle + sin * half, section.Z);
    }

    static Vector3 OnCircle(float angle, (float Radius, float Y) at) => new(MathF.Cos(angle) * at.Radius, at.Y, MathF.Sin(angle) * at.Radius);
}
