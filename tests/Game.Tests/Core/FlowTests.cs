namespace Quorin.Tests;

public sealed class FlowTests
{
    [Fact]
    public void ANewGameBeginsOnOneFloor()
    {
        using var game = Playthrough.Start();
        game.Click("Play");
        game.RunUntil(() => game.State == GameState.SelectSlotSave);
        game.Run(0.5f);
        game.Click("New game");
        game.RunUntil(() => game.State == GameState.NewGameConfig);
        game.Run(0.5f);
        game.Click("Set sail");
        game.RunUntil(() => GameManager.Instance is { GameState: GameState.InGame });

        var floor = Assert.Single(game.World.floors);
        Assert.Equal((0, -1, 1), (floor.id, floor.pid, game.World.floorLastId));
        Assert.Equal((new Vector3(0, 1, 0), 25f), (floor.position, floor.rotation.Y));
        Assert.True(Scene.Find<Shark>()!.Enabled);
        Assert.True(Vector3.Distance(Player.INIT_SPAWN_POSITION, game.Player.fpsController.Object.Position) < 1);
        Assert.Empty(game.Problems);
    }

    [Fact]
    public void NobodyHasPlayedByLookingAtTheMenu()
    {
        using var game = Playthrough.Start();
        game.Click("Settings");
        game.Run(1);
        game.Press(Key.Escape);
        game.Click("Wardrobe");
        game.Run(1);
        game.Restart();
        Assert.False(game.Files.Exists("Saves/0/SaveData.json"));
    }

    [Fact]
    public void TheChosenRulesHoldInTheNewWorld()
    {
        using var game = Playthrough.NewRaft(new SurvivalGameConfig { DayCycle = DayCycle.OnlyNight, SharkBehavior = SharkBehavior.Harmless });
        Assert.Equal((DayCycle.OnlyNight, SharkBehavior.Harmless), (game.World.gameConfig!.DayCycle, game.World.gameConfig.SharkBehavior));
    }

    [Fact]
    public void EscapePausesAndTheGameGoesOnWhereItWas()
    {
        using var game = Playthrough.NewRaft();
        game.Run(1);
        game.Press("Cancel");
        game.RunUntil(() => game.State == GameState.Pause);
        Assert.False(game.Player.fpsController.Object.ActiveInScene);
        var played = game.World.timePlayed;

        game.Run(1);
        Assert.Equal(played, game.World.timePlayed);
        game.Click("Continue");
        game.RunUntil(() => game.State == GameState.InGame);
        Assert.True(game.Player.fpsController.Object.ActiveInScene);
        Assert.Empty(game.Problems);
    }

    [Fact]
    public void KeysOpenSwapAndCloseTheWindowsOfPlay()
    {
        using var game = Playthrough.NewRaft();
        foreach (var (key, expected) in new[]
        {
            ("Inventory", GameState.InventoryMenu), ("Craft", GameState.CraftMenu), ("Inventory", GameState.InventoryMenu), ("Inventory", GameState.InGame),
            ("Craft", GameState.CraftMenu), ("Cancel", GameState.InGame), ("Cancel", GameState.Pause), ("Cancel", GameState.InGame),
        })
        {
            game.Press(key);
            game.Run(0.5f);
            Assert.Equal(expected, game.State);
        }
        Assert.Empty(game.Problems);
    }

    [Fact]
    public void AGameCanBeLeftForTheMenuAndContinuedAfterARestart()
    {
        using var game = Playthrough.NewRaft();
        game.Run(2);
        game.World.chestLastId = 7;
        game.Press("Cancel");
        game.RunUntil(() => game.State == GameState.Pause);
        game.Run(0.5f);
        game.Click("Main menu");
        game.RunUntil(() => game.State == GameState.MainMenu);

        game.Restart();
        Assert.Equal(7, game.World.chestLastId);
        game.Continue();
        Assert.Equal(GameState.InGame, game.State);
        Assert.Empty(game.Problems);
    }

    [Fact]
    public void QuittingInTheMiddleOfPlaySavesTheRaft()
    {
        using var game = Playthrough.NewRaft();
        game.Run(1);
        game.World.chestLastId = 7;
        game.Restart();
        Assert.Equal(7, game.World.chestLastId);
    }
}
