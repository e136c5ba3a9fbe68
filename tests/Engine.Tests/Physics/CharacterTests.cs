namespace Quorin.Tests;

public sealed class CharacterTests : PhysicsTest
{
    const float Half = 0.9f;

    readonly CharacterBody player;
    readonly List<BodyContact> touched = [];

    public CharacterTests()
    {
        player = new SceneObject("player") { Position = new Vector3(0, Half + 0.2f, 0) }.Add(new CharacterBody { Height = 2 * Half, Radius = 0.3f });
        player.Touched += touched.Add;
    }

    float Feet => player.Object.Position.Y - Half;

    void Walk(Vector3 velocity, int frames)
    {
        for (var i = 0; i < frames; i++)
        {
            Frames(1);
            player.Move((velocity - Vector3.UnitY * 5) * Time.Delta);
        }
    }

    static SceneObject Deck() => Box("deck", new Vector3(0, -0.1f, 0), new Vector3(40, 0.2f, 40));

    [Fact]
    public void LandsFromAboveAndStandsStill()
    {
        Deck();
        Assert.False(player.IsGrounded);
        Walk(Vector3.Zero, 30);
        Assert.True(player.IsGrounded);
        Assert.InRange(Feet, 0, 0.02f);
        Assert.Equal(Down, touched[0].Direction);
        Assert.Equal("deck", touched[0].Object.Name);
        var place = player.Object.Position;
        Walk(Vector3.Zero, 30);
        Near(place, player.Object.Position);
    }

    [Fact]
    public void SlidesAlongAWall()
    {
        Deck();
        Box("wall", new Vector3(0, 1, 1), new Vector3(20, 2, 0.2f));
        Walk(new Vector3(2, 0, 2), 60);
        Assert.InRange(player.Object.Position.Z, 0.55f, 0.61f);
        Assert.InRange(player.Object.Position.X, 1.7f, 2.05f);
        Assert.Contains(touched, t => t.Object.Name == "wall");
    }

    [Theory]
    [InlineData(0.3f, true)]
    [InlineData(0.15f, true)]
    [InlineData(0.4f, false)]
    public void ClimbsStepsUpToThirtyCentimetres(float height, bool climbs)
    {
        Deck();
        Box("step", new Vector3(0, height / 2, 6), new Vector3(4, height, 10));
        Walk(new Vector3(0, 0, 3), 60);
        Assert.Equal(climbs, Feet > height - 0.01f);
        Assert.Equal(climbs, player.Object.Position.Z > 2);
    }

    [Theory]
    [InlineData(30, true)]
    [InlineData(44, true)]
    [InlineData(55, false)]
    public void ClimbsSlopesUpToHalfARightAngle(float angle, bool climbs)
    {
        Deck();
        Box("slope", new Vector3(0, 0, 3), new Vector3(4, 0.1f, 10)).Angles = new Vector3(-angle, 0, 0);
        player.Warp(new Vector3(0, Half + 0.05f, -0.5f));
        Walk(new Vector3(0, 0, 3), 120);
        Assert.Equal(climbs, Feet > 0.6f);
    }

    [Fact]
    public void IsLiftedOutOfARisingTileAndIsNotCarriedAlong()
    {
        var tile = Box("tile", new Vector3(0, -0.1f, 0), new Vector3(4, 0.2f, 4));
        Walk(Vector3.Zero, 20);
        for (var i = 0; i < 300; i++)
        {
            var swing = MathF.Sin(i * 0.05f);
            tile.SetPose(new Vector3(0, -0.1f + 0.12f * swing, 0), Rotations.FromAngles(7 * swing, 0, 0));
            Walk(Vector3.Zero, 1);
            Assert.InRange(Feet, 0.12f * swing - 0.01f, 0.12f * swing + 0.1f);
        }
        Assert.True(player.IsGrounded);
        Assert.InRange(player.Object.Position.Z, -0.05f, 0.05f);
        tile.Position += new Vector3(1, 0, 0);
        Walk(Vector3.Zero, 10);
        Assert.Equal(0, player.Object.Position.X, 0.01f);
    }

    [Fact]
    public void WarpIsSeenAtOnceAndRadiusAndSkinChangeWithoutAJump()
    {
        Deck();
        Box("wall", new Vector3(0, 1, 1), new Vector3(20, 2, 0.2f));
        player.Warp(new Vector3(5, Half + 0.01f, 0.7f));
        Assert.True(Physics.Ray(new Vector3(5, 5, 0.7f), Down, 9, LayerMask.All, out var hit));
        Assert.Equal(player, hit.Collider);

        (player.Radius, player.Skin) = (0.15f, 0.06f);
        Walk(new Vector3(0, 0, 1), 30);
        var before = player.Object.Position;
        (player.Radius, player.Skin) = (0.3f, 0.16f);
        Walk(Vector3.Zero, 1);
        Near(before, player.Object.Position, 0.02f);
        Walk(new Vector3(0, 0, 3), 60);
        Assert.True(player.Object.Position.Z < 0.9f);
    }
}
