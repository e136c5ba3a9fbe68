using Quorin.Island;

namespace Quorin.Tests;

public sealed class TravelTests
{
    static readonly IslandRouteListData Route = new() { islandType = IslandRouteListData.IslandType.Island3 };

    [Fact]
    public void APlayerTravelsToAnIslandAndBackToTheSameRaft()
    {
        using var game = Playthrough.NewRaft();
        game.World.chestLastId = 5;
        game.Run(1);
        Content.Add("island-3", new Template("Island3", BuildIsland));
        var assets = AssetsPreloader.Instance.AssetAddressableRegistry.objectTemplates;
        assets.Add(new("island-3", "", "Island3"));
        IslandManager.Instance.islands = [new(Route.islandType, "island-3")];
        try
        {
            IslandManager.Instance.TryTravelIsland(Route, true, -1);
            game.RunUntil(() => Scene.Active.Name == SceneController.IslandSceneName && game.State == GameState.InGame);
            game.Run(1);
            Assert.True(game.Game.IsIsland);
            Assert.InRange(game.Player.fpsController.Object.Position.X, 19, 21);
            Assert.NotNull(IslandManager.Instance.CurrentIslandData);

            IslandManager.Instance.TryTravelRaft(true);
            game.RunUntil(() => Scene.Active.Name == SceneController.SurvivalSceneName && game.State == GameState.InGame);
            game.Run(1);
            Assert.False(game.Game.IsIsland);
            Assert.Equal(5, game.World.chestLastId);
            Assert.Single(game.World.floors);
            Assert.True(game.Player.fpsController.Object.Position.Length() < 4);
            Assert.Empty(game.Problems);
        }
        finally
        {
            assets.Clear();
        }
    }

    [Fact]
    public void AnIslandThatCannotBeLoadedLeadsBackToTheMenu()
    {
        using var game = Playthrough.NewRaft();
        game.Run(1);
        IslandManager.Instance.TryTravelIsland(Route, true, -1);
        game.RunUntil(() => Scene.Active.Name == SceneController.IslandSceneName);
        game.RunUntil(() => Scene.Active.Name == SceneController.SurvivalSceneName && game.State == GameState.MainMenu);
        game.Run(1);
        Assert.False(z_SaveStore.preventSave);
        Assert.Single(game.World.floors);
        Assert.Empty(game.Problems);
    }

    static void BuildIsland(SceneObject o)
    {
        o.Add<IslandData>();
        o.Add(new BoxCollider { Size = new(60, 2, 60), Centre = new(0, 1, 0) });
        o.Layer = Layers.Raft;
        new SceneObject("KayakSpawner", o) { LocalPosition = new(25, 2, 0) };
        new SceneObject("PlayerSpawner", o) { LocalPosition = new(20, 3, 0) };
    }
}
