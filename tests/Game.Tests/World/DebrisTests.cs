namespace Quorin.Tests;

public sealed class DebrisTests : IDisposable
{
    readonly Playthrough game = Playthrough.NewRaft();

    static PropsController Debris => PropsController.Instance;

    [Fact]
    public void ANewWorldIsSurroundedByThingsThatDriftPast()
    {
        Assert.Equal(50, Debris.spawnedObject.Count);
        var before = Debris.spawnedObject.ToDictionary(thing => thing, thing => thing.Object.Position);
        game.Run(seconds: 2);
        Assert.All(before.Where(pair => pair.Key.IsAlive() && !pair.Key.onRaft), pair =>
            Assert.InRange(before[pair.Key].X - pair.Key.Object.Position.X, 0.5f, 0.7f));
        Assert.Empty(game.Problems);
    }

    public void Dispose() => game.Dispose();
}
