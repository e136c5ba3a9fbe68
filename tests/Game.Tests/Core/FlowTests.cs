namespace Quorin.Tests;

public sealed class FlowTests
{
    [Fact]
    public void A_new_game_begins_on_one_floor()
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
    public void The_chosen_rules_hold_in_the_new_world()
    {
        using var game = Playthrough.NewRaft(new SurvivalGameConfig { DayCycle = DayCycle.OnlyNight, SharkBehavior = SharkBehavior.Harmless });
        Assert.Equal((DayCycle.OnlyNight, SharkBehavior.Harmless), (game.World.gameConfig!.DayCycle, game.World.gameConfig.SharkBehavior));
    }

    [Fact]
    public void Escape_pauses_and_the_game_goes_on_where_it_was()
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
    public void Keys_open_swap_and_close_the_windows_of_play()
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
    public void A_game_can_be_left_for_the_menu_and_continued_after_a_restart()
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
    public void Quitting_in_the_middle_of_play_saves_the_raft()
    {
        using var game = Playthrough.NewRaft();
        game.Run(1);
        game.World.chestLastId = 7;
        game.Restart();
        Assert.Equal(7, game.World.chestLastId);
    }
}
