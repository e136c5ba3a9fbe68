namespace Quorin.Engine;

/// <summary>Questions about the world as it is at this moment, and the rules of who collides with whom.</summary>
public static partial class Physics
{
    public static readonly Vector3 Gravity = new(0, -9.81f, 0);

    static readonly uint[] collidingLayers = [.. Enumerable.Repeat(uint.MaxValue, 32)];

    /// <summary>All layers collide until told otherwise.</summary>
    public static void SetCollides(int layerA, int layerB, bool collides)
    {
        var (a, b) = (1u << layerA, 1u << layerB);
        collidingLayers[layerA] = collides ? collidingLayers[layerA] | b : collidingLayers[layerA] & ~b;
        collidingLayers[layerB] = collides ? collidingLayers[layerB] | a : collidingLayers[layerB] & ~a;
    }

    internal static LayerMask CollidingWith(int layer) => new(collidingLayers[layer]);

    public static bool Collides(int layerA, int layerB) => (collidingLayers[layerA] >> layerB & 1) != 0;

    /// <summary>Lets two colliders pass through each other, whatever their layers say.</summary>
    public static void Ignore(Collider a, Collider b, bool ignore = true)
    {
        a.Ignore(b, ignore);
        b.Ignore(a, ignore);
    }

    internal static bool Collide(Collider a, Collider b) => Collides(a.Object.Layer, b.Object.Layer) && !a.Ignores(b);
}
