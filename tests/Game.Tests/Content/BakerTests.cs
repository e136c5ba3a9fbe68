namespace Quorin.Tests;

public sealed class BakerTests
{
    [Fact]
    public void ABakedBodyHasEveryCornerOnItsOwnBones()
    {
        using var game = Playthrough.Start();
        var person = Scene.Create(PlayerBody.Female, Vector3.Zero, Quaternion.Identity);
        var pieces = person.AllInChildren<SkinnedRenderer>().Where(static piece => piece.Mesh is not null).Select(static piece => piece.Mesh!.Vertices.Length).ToArray();
        var baker = person.Add(new CustomizationBaker { body = person.InChildren<SkinnedRenderer>()! });
        baker.Bake();
        game.Run(2);

        var whole = baker.body.Mesh!;
        Assert.Equal((pieces.Sum(), pieces.Sum()), (whole.Vertices.Length, whole.Weights!.Length));
        Assert.Equal(pieces.Sum(), person.Child("_baked")!.Get<SkinnedRenderer>()!.Mesh!.Vertices.Length);
        Assert.All(whole.Triangles, corner => Assert.True(corner < whole.Vertices.Length));
        Assert.Empty(game.Problems);
    }
}
