namespace Quorin.Tests;

public sealed class AbsenceTests
{
    [Fact]
    public void WhoeverContinuesHasHisToolInHand()
    {
        using var game = Playthrough.NewRaft();
        game.Run(2);
        game.Restart();
        game.Continue();
        game.Run(1);
        Assert.Equal((int)ItemType.HookWithRope, game.Player.armsAnimator.AnimItemType);
        Assert.True(game.Player.hook.Object.ActiveInScene);
        Assert.True(game.Ui.buttonHook.Active);
    }

    [Fact]
    public void AloneTheWorldWaits()
    {
        using var game = Playthrough.NewRaft();
        game.Run(2);
        game.Press("Cancel");
        game.RunUntil(() => game.State == GameState.Pause);
        StandsStill();
        game.Click("Settings");
        StandsStill();
        game.Ui.SettingsWindow.CloseWindow();
        game.Run(0.5f);
        game.Click("Continue");
        game.RunUntil(() => game.State == GameState.InGame);

        GameLoop.Focus(false);
        StandsStill();
        GameLoop.Focus(true);
        var before = Look();
        game.Run(3);
        Assert.NotEqual(before, Look());
        Assert.Empty(game.Problems);

        void StandsStill()
        {
            game.Frames(2);
            var now = Look();
            game.Run(5);
            Assert.Equal(now, Look());
        }

        (float, Vector3, float) Look() => (WeatherManager.Instance.cycle, Scene.Find<Shark>()!.Object.Position, game.Player.Stats.currentFood);
    }

    [Fact]
    public void DeathClosesWhatIsOpenAndSaysWhatKilled()
    {
        using var game = Playthrough.NewRaft();
        game.Run(1);
        game.Press("Inventory");
        game.Run(0.5f);
        Assert.True(game.Ui.InventoryWindow.isOpen);

        game.Player.Stats.currentHealth = 0.1f;
        game.Player.PlayerDamagable.TakeDamage(AbstractDamagable.DamageType.Shark, null, default, default);
        game.Run(1);
        Assert.Equal((GameState.Dead, false), (game.State, game.Ui.InventoryWindow.isOpen));
        Assert.True(game.Shows("The shark was faster."));
    }
}
