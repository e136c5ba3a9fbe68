using Quorin.BRGFX;

namespace Quorin.Tests;

public sealed class SceneToolTests
{
    [Theory]
    [InlineData(96, 8)]
    [InlineData(160, 4)]
    [InlineData(400, 1)]
    public void CoarsePixelsGetMoreSamples(float dpi, int samples) =>
        Assert.Equal((samples, 1), (new BRGFXPostProcessing { antialiasing = true }.SamplesFor(dpi), new BRGFXPostProcessing().SamplesFor(dpi)));

    [Fact]
    public void APoseIsRecordedAndPutBack()
    {
        var hips = new SceneObject("Hips");
        var hand = new SceneObject("Hand", hips) { LocalPosition = new(1, 2, 3) };
        var poser = new SkeletonPoser { hips = hips, Poses = [new() { _name = "Sit" }], writePose = true, yes = true };
        poser.OnEdited();
        hand.LocalPosition = default;
        (poser.setPose, poser.yes) = (true, true);
        poser.OnEdited();
        Assert.Equal((new Vector3(1, 2, 3), "0_Sit"), (hand.LocalPosition, poser.Poses[0].name));

        (poser.currentPose, poser.writePose, poser.yes) = (1, true, true);
        poser.OnEdited();
        Assert.Equal((true, 2), (poser.writePose, poser.Poses[0].paths.Count));
    }

    [Fact]
    public void HigherGroundIsPaintedBrighter()
    {
        new SceneObject("Hill") { Position = new(50, 32, 50) }.Add(new BoxCollider { Size = new(4, 64, 4) });
        var map = new SceneObject("Map") { Position = new(48, 0, 48) }.Add(new GroundHeightManager { texture = new(20, 4), maxHeight = 128 });
        map.Render();
        Assert.Equal((127, 0), (map.texture.Pixels[2 * 4], map.texture.Pixels[19 * 4]));
    }

    [Fact]
    public void EveryToolRunsInTheGame()
    {
        using var game = Playthrough.NewRaft();
        foreach (var tool in ConsoleCommands.Run("tool").Split('\n'))
        {
            Assert.True(ConsoleCommands.TryRun($"tool {tool}", out var answer), answer);
            game.Frames(2);
            Assert.True(ConsoleCommands.TryRun($"tool {tool}", out answer), answer);
            game.Frames(1);
        }
        Assert.Empty(game.Problems);
    }
}
