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
    public void ABlowIsSeenAtTheEdgesAndCostsNothingAfterwards()
    {
        using var game = Playthrough.NewRaft();
        var lens = game.Player.cameraControll.mainCamera;
        var edges = lens.Get<BRGFXPostProcessing>()!.vignetteObject!.Get<Renderer>()!;
        Assert.Equal((false, 0), (edges.Enabled, lens.Effects.Echo));

        game.Player.Stats.currentHealth -= 0.3f;
        game.Frames(2);
        Assert.True(edges.Enabled && lens.Effects.Echo > 0);

        game.Run(3);
        Assert.Equal((false, 0), (edges.Enabled, lens.Effects.Echo));
    }

    [Fact]
    public void TheRainsEyeLooksAlongItsWayFromFarAbove()
    {
        var place = new SceneObject("Place") { Position = new(3, 1, 2) };
        var camera = new SceneObject("Eye", place).Add(new Camera { FlatHeight = 10, Near = 0, Far = 60 });
        var fall = new Material("Fall");
        fall.Set("_Speed", new Colour(0, -1, 0));
        camera.Object.Add(new CameraReplacementShader { shader = "reach", camera = camera, material = fall });
        camera.Announce(CameraMoment.BeforeCulling);
        Assert.Equal("reach", camera.Replacement);
        Assert.Equal(0, Vector3.Distance(new(3, 31, 2), camera.Object.Position), 0.001f);
        Assert.Equal(0, Vector4.Transform(new Vector4(place.Position, 1), ShaderGlobals.Matrices["worldToCam"]).Z, 0.001f);
    }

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

    [Fact]
    public void AToolTakesFieldsWhenItIsPlacedAndLater()
    {
        using var game = Playthrough.NewRaft();
        Assert.Contains("movementSpeed = 0.5\n", ConsoleCommands.Run("tool movercube movementSpeed=0.5,isLeftSide=true"));
        var slider = Scene.Find<MoverCube>()!;
        Assert.True(slider.isLeftSide);
        Assert.Contains("movementSpeed = 0\n", ConsoleCommands.Run("tool MoverCube movementSpeed=0"));
        Assert.Equal(0, slider.movementSpeed);
        ConsoleCommands.Run("tool MoverCube");
        game.Frames(1);
        Assert.Null(Scene.Find<MoverCube>());

        Assert.False(ConsoleCommands.TryRun("tool MoverCube weight=3", out var answer));
        game.Frames(1);
        Assert.Equal(("MoverCube has no field weight", null), (answer, Scene.Find<MoverCube>()));
        Assert.Null(Scene.FindObject("ToolBox"));
    }

    [Fact]
    public void WhatWentBackToThePoolIsTakenAwayWithoutThePool()
    {
        using var game = Playthrough.NewRaft();
        ConsoleCommands.Run("tool PoolTimeDespawned");
        game.Run(6);
        var pool = Pool.Container;
        ConsoleCommands.Run("tool PoolTimeDespawned");
        game.Frames(2);
        Assert.Same(pool, Pool.Container);
        Assert.Null(Scene.FindObject("ToolBox"));
        Assert.Empty(game.Problems);
    }

    [Fact]
    public void AStoredMapIsPlayedOnWithoutTouchingTheOwnRaft()
    {
        using var game = Playthrough.NewRaft();
        game.Run(1);
        Assert.Equal("There is no Savess/MP_maps", ConsoleCommands.Run("map"));
        var map = WorldUtils.NewWorld();
        for (var i = 0; i < 3; i++)
        {
            var floor = SBIFloor.New(id: i);
            map.floors.Add(floor);
        }
        z_SaveStore.Save(map, "Savess/MP_maps");

        Assert.Equal("", ConsoleCommands.Run("map"));
        Assert.Equal((3, false), (game.World.floors.Count, SaveLoadManager.Instance.IsOwnWorld));
        game.Run(1);
        SaveLoadManager.Instance.SaveAll(checkPlayedTime: false, splitToSameFrames: false);
        game.Restart();
        game.Continue();
        Assert.Single(game.World.floors);
        Assert.Empty(game.Problems);
    }
}
