namespace Quorin;

/// <summary>One thing to wear, or a part of the body that can be changed like it.</summary>
/// <param name="Slot">Of all things of a slot one is worn.</param>
/// <param name="Only">The body it is made for; none for both.</param>
/// <param name="First">Who wears it from the start; none for everybody it fits.</param>
sealed record Garment(string Slot, string Name, Action<Dressmaker> Shape, SexPlayerType Only = SexPlayerType.None, bool IsFirst = false, SexPlayerType First = SexPlayerType.None)
{
    readonly Dictionary<SexPlayerType, MeshData> cut = [];

    public bool Fits(Figure figure) => Only == SexPlayerType.None || Only == figure.Type;
    public bool IsWornAtFirst(Figure figure) => IsFirst && (First == SexPlayerType.None || First == figure.Type);

    public MeshData MeshFor(Figure figure)
    {
        if (cut.TryGetValue(figure.Type, out var mesh)) return mesh;

        var dressmaker = new Dressmaker(figure);
        Shape(dressmaker);
        return cut[figure.Type] = dressmaker.Finish($"{figure.Type}{Name}");
    }
}
