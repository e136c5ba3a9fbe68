namespace Quorin.Tests;

public sealed class BedTests : IDisposable
{
    readonly Playthrough game = Playthrough.NewRaft();

    public void Dispose() => game.Dispose();

    [Theory]
    [InlineData(22, 7, 1)]
    [InlineData(3, 7, 1)]
    [InlineData(12, 18, 0)]
    public void SleepEndsInTheMorningOrByDayInTheEvening(float hour, float wakeUp, int days)
    {
        var bed = game.Put(BuildItemId.Bed, game.NextTile, Vector3.Zero).InChildren<BedInteractionObject>()!;
        var weather = WeatherManager.Instance;
        weather.cycle = hour;
        var before = weather.days;
        var eyes = game.Player.rotateX.LocalPosition;

        game.LookAt(bed.Object.Position);
        Assert.True(game.Ui.buttonSleep.Active);
        game.Press("Use");
        Assert.True(game.Player.IsSleeping);
        game.Run(1);
        Assert.Equal(0, game.Player.CurrentCustomizationPlayer!.Object.InChildren<ThirdPersonBoneSpineRotator>()!.Object.LocalAngles.X, 1f);
        game.RunUntil(() => !game.Player.IsSleeping, 10);

        Assert.Equal(wakeUp, weather.cycle, 0.1f);
        Assert.Equal(before + days, weather.days);
        Assert.Equal(eyes, game.Player.rotateX.LocalPosition);
        Assert.True(game.Player.fpsController.Enabled);
        Assert.Empty(game.Problems);
    }

    [Fact]
    public void ASleeperCanGetUpEarlyAndSurvivesTheLossOfHisBed()
    {
        var bed = game.Put(BuildItemId.Bed, game.NextTile, Vector3.Zero);
        game.LookAt(bed.InChildren<BedInteractionObject>()!.Object.Position);
        game.Press("Use");
        game.Run(0.5f);
        game.Press("Block");
        game.RunUntil(() => game.Player.IsStaying, 3);

        game.LookAt(bed.InChildren<BedInteractionObject>()!.Object.Position);
        game.Press("Use");
        game.Run(0.5f);
        bed.Get<BasePoolingBuilding>()!.OnRemove();
        game.Frames(3);
        Assert.True(game.Player.IsStaying);
        Assert.True(game.Player.rotateX.ActiveInScene);
        Assert.Empty(game.Problems);
    }

    [Fact]
    public void WhoDiesInBedComesBackOnHisFeet()
    {
        var bed = game.Put(BuildItemId.Bed, game.NextTile, Vector3.Zero).InChildren<BedInteractionObject>()!;
        game.LookAt(bed.Object.Position);
        game.Press("Use");
        game.Run(0.4f);
        game.Player.Stats.currentHealth = 0;
        game.Run(3);

        Assert.Equal(GameState.Dead, game.State);
        Assert.False(game.Player.IsSleeping);
        Assert.True(game.Player.rotateX.IsWithin(game.Player.Object));
        Assert.Empty(game.Problems);
    }

    [Fact]
    public void ASeatTakesOnePlayerUntilHeGetsUp()
    {
        var seat = game.Put(BuildItemId.Armchair, game.NextTile, new(0, 0.092f, 0)).InChildren<SittingInteractionObject>()!;
        game.LookAt(seat.Object.Position);
        game.Press("Use");
        game.Run(1.2f);
        Assert.Equal((PlayerState.Sit, true), (game.Player.CurrentState, seat.IsCurrentlyInUse));
        var body = game.Player.CurrentCustomizationPlayer!.Object;
        Assert.True(Vector3.Distance(seat.ThirdPersonAnimatorPosition.Position, body.Position) < 1e-3f);

        game.Press("Block");
        game.RunUntil(() => game.Player.IsStaying, 3);
        Assert.False(seat.IsCurrentlyInUse);
        Assert.Equal(Vector3.Zero, body.LocalPosition);
        Assert.Empty(game.Problems);
    }
}
