namespace Quorin;

/// <summary>A set of building kinds.</summary>
public readonly record struct KindSet(UInt128 Bits)
{
    public static readonly KindSet None = default;
    public static readonly KindSet All = new(UInt128.MaxValue);

    public static KindSet Of(params ReadOnlySpan<BuildItemId> kinds)
    {
        UInt128 bits = 0;
        foreach (var kind in kinds) bits |= UInt128.One << (int)kind;
        return new(bits);
    }

    public bool Contains(BuildItemId kind) => (Bits >> (int)kind & 1) != 0;

    public static KindSet operator |(KindSet a, KindSet b) => new(a.Bits | b.Bits);
    public static KindSet operator -(KindSet a, KindSet b) => new(a.Bits & ~b.Bits);
    public static implicit operator KindSet(BuildItemId kind) => Of(kind);
}
