namespace Quorin.Engine;

/// <summary>Looks for the deepest thing that stands in a character's capsule.</summary>
struct EscapePass(CharacterBody character, Vector3 at, float gap) : IBoundsVisitor<Compound>, IBoundsVisitor<Collider>
{
    readonly Convex shape = character.Shape with { Radius = character.Shape.Radius + gap };
    readonly Bounds inWorld = Bounds.Around(at, character.Shape.Extents + new Vector3(gap));
    Bounds reach = Bounds.Around(at, character.Shape.Extents + new Vector3(gap));

    public float Depth;
    public Vector3 Way;

    public readonly bool Enters(in Bounds bounds) => reach.Overlaps(bounds);

    public void Visit(Compound compound)
    {
        reach = inWorld.Placed(-compound.Position, Quaternion.Identity).Placed(Vector3.Zero, Quaternion.Conjugate(compound.Rotation));
        compound.Tree.Visit(ref this);
        reach = inWorld;
    }

    public void Visit(Collider collider)
    {
        if (!character.IsStoppedBy(collider)) return;

        var compound = collider.Compound!;
        var back = Quaternion.Conjugate(compound.Rotation);
        if (!collider.Holds(shape, Vector3.Transform(at - compound.Position, back), back, out var way, out var depth)) return;

        way = Vector3.Transform(way, compound.Rotation);
        var isFloor = way.Y >= 0.5f;
        var needed = isFloor ? depth / way.Y : depth - gap - character.Skin;
        if (needed <= Depth) return;

        Depth = needed;
        Way = isFloor ? Vector3.UnitY * needed : way * needed;
    }
}
