namespace Quorin.Tests;

public sealed class PlayerBodyTests
{
    [Theory]
    [InlineData("Bodies/Male")]
    [InlineData("Bodies/Female")]
    public void BodiesHaveHandsForEverythingAndOneGarmentInEachPlace(string name)
    {
        using var game = Playthrough.Start();
        Template? template = null;
        Content.Request<Template>(name, (found, _) => template = found);
        var body = Scene.Create(template!, Vector3.Zero, Quaternion.Identity);

        Assert.Equal([34, 34], body.AllInChildren<ThirdPersonItems>().Select(hand => hand.Object.Children.Count));
        foreach (var slot in body.Child("Wardrobe")!.Children)
        {
            Assert.InRange(slot.Children.Count(garment => garment.Active), 0, 1);
            foreach (var garment in slot.Children) garment.Active = true;
        }
        Assert.All(body.AllInChildren<SkinnedRenderer>(), garment => Assert.NotEmpty(garment.Mesh!.Triangles));
        Assert.Empty(game.Problems);
    }
}
