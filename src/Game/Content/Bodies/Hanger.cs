namespace Quorin;

/// <summary>Cuts a garment when it is put on for the first time; most of a wardrobe is never worn.</summary>
sealed class Hanger : Component
{
    public Func<MeshData> Cut = null!;

    protected override void OnCreated() => Get<SkinnedRenderer>()!.Mesh = Cut();
}
