using System.Runtime.CompilerServices;

namespace Quorin.Tests;

/// <summary>A player who travels all evening must not carry every place he has left along with him.</summary>
public sealed class LeftSceneTests
{
    readonly List<(string Name, WeakReference Thing)> left = [];

    [Fact]
    public void NothingOfASceneOutlivesIt()
    {
        using var game = Playthrough.NewRaft();
        game.Press("Inventory");
        game.Run(1);
        game.Press("Inventory");
        Leave("island Island2");
        game.RunUntil(() => Scene.Active.Name == SceneController.IslandSceneName && game.State == GameState.InGame);
        game.Run(5);
        AwaitPaths(game);
        Leave("island");
        game.RunUntil(() => Scene.Active.Name == SceneController.SurvivalSceneName && game.State == GameState.InGame);
        game.Run(1);

        GC.Collect();
        GC.WaitForPendingFinalizers();
        GC.Collect();
        Assert.True(left.Count > 1000);
        Assert.Equal([], left.Where(static one => IsRemembered(one.Thing)).Select(static one => one.Name).Distinct());
    }

    /// <summary>What came out of the pool has gone back there, and lives.</summary>
    [MethodImpl(MethodImplOptions.NoInlining)]
    static bool IsRemembered(WeakReference thing) => thing.Target is { } found && (found as Component).OrNull() is null;

    /// <summary>Apart, so that no local of the test holds what it looks at.</summary>
    [MethodImpl(MethodImplOptions.NoInlining)]
    void Leave(string command)
    {
        left.Add((Scene.Active.Name, new(Scene.Active)));
        foreach (var component in Scene.All<Component>(inactive: true))
            if (component.Object.Scene == Scene.Active) left.Add(($"{component} in {Scene.Active.Name}", new(component)));
        ConsoleCommands.Run(command);
    }

    /// <summary>They are worked out beside the game, from the ground of the island.</summary>
    [MethodImpl(MethodImplOptions.NoInlining)]
    static void AwaitPaths(Playthrough game)
    {
        while (Scene.Find<NavigationSurface>() is { IsReady: false })
        {
            Thread.Sleep(5);
            game.Frames(1);
        }
    }
}
