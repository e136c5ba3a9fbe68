namespace Quorin.Tests;

public sealed class MeshKitTests
{
    public static TheoryData<string, Action<MeshKit>> Shapes => new()
    {
        { "box", kit => kit.Box(1, 2, 3, Palette.Wood, 0.1f) },
        { "plain box", kit => kit.Box(1, 2, 3, Palette.Wood, 0) },
        { "rock", kit => kit.Rock(1, 1, 1, Palette.Stone) },
        { "lathe", kit => kit.Lathe(9, Palette.Iron, (0.5f, -1), (0.7f, 0), (0.4f, 1)) },
        { "log", kit => kit.Log(0.3f, 2, Palette.Bark, Palette.Wood) },
        { "ball", kit => kit.Ball(1, Palette.Iron) },
        { "limb", kit => kit.Limb(8, Palette.Rope, Vector3.UnitZ, (new(0, -1, 0), 0.2f, 0.3f), (new(0, 0, 0), 0.4f, 0.3f), (new(0, 1, 0), 0.2f, 0.1f)) },
        { "tube", kit => kit.Tube(0.1f, Palette.Rope, 6, new(-1, 0, 0), new(1, 0, 0)) },
    };

    [Theory]
    [MemberData(nameof(Shapes))]
    public void SolidShapesAreSeenFromOutside(string name, Action<MeshKit> build)
    {
        foreach (var isCoarse in (bool[])[false, true])
        {
            var kit = new MeshKit(3, isCoarse).At(4, 5, 6, yaw: 30, pitch: 20);
            build(kit);
            var mesh = kit.Build(name);

            Assert.NotEmpty(mesh.Triangles);
            for (var i = 0; i < mesh.Triangles.Length; i += 3)
            {
                Vertex a = mesh.Vertices[mesh.Triangles[i]], b = mesh.Vertices[mesh.Triangles[i + 1]], c = mesh.Vertices[mesh.Triangles[i + 2]];
                var turn = Vector3.Cross(b.Position - a.Position, c.Position - a.Position);
                var outwards = (a.Position + b.Position + c.Position) / 3 - new Vector3(4, 5, 6);
                Assert.True(Vector3.Dot(turn, outwards) > 0, $"{name}: triangle {i / 3} faces inwards");
                Assert.True(Vector3.Dot(turn, a.Normal) > 0, $"{name}: triangle {i / 3} is lit from the wrong side");
            }
        }
    }

    [Fact]
    public void MeshesAreCombinedEachInItsPlaceAndColour()
    {
        var box = new MeshKit().Box(1, 1, 1, Colour.White, 0, vary: 0).Build("Box");
        var both = MeshData.Combine("Both", [(box, Matrix4x4.Identity, Colour.White), (box, Matrix4x4.CreateTranslation(4, 0, 0), Palette.Brass)]);

        Assert.Equal(new(-0.5f, -0.5f, -0.5f), both.Min);
        Assert.Equal(new(4.5f, 0.5f, 0.5f), both.Max);
        Assert.All(both.Triangles[box.Triangles.Length..], corner => Assert.Equal((Rgba)Palette.Brass, both.Vertices[corner].Tint));
    }

    [Fact]
    public void EqualSeedsGiveEqualModelsAndCoarseOnesOnlyLoseCorners()
    {
        static MeshData Build(int seed, bool isCoarse = false) =>
            new MeshKit(seed, isCoarse).Rock(1, 1, 1, Palette.Stone).At(0, 2, 0).Box(1, 1, 1, Palette.Wood).Build("Test");

        Assert.Equal(Build(4).Vertices, Build(4).Vertices);
        Assert.NotEqual(Build(4).Vertices, Build(5).Vertices);

        var coarse = Build(4, isCoarse: true);
        Assert.True(coarse.Triangles.Length * 2 < Build(4).Triangles.Length);
        Assert.Contains(Build(4).Vertices, v => v.Tint == coarse.Vertices[^1].Tint);
    }
}
