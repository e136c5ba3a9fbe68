namespace Quorin.Tests;

public sealed class LifeTests : PlayerTest
{
    [Fact]
    public void AToolIsBackInTheHandAfterAPause()
    {
        Player.Inventory.hotBar[0].Put(ItemType.Axe, 1, 100, 1, null);
        Hud.BottomPanelWindow.UpdateViewAllSlots();
        Run(0.5f);
        Assert.True(Player.axe.Object.Active);

        Game.Press("Cancel");
        Run(0.3f);
        Assert.Equal(GameState.Pause, Game.State);
        Assert.False(Input.CursorLocked);

        Hud.PauseWindow.Button_Continue();
        Run(0.5f);
        Assert.True(Input.CursorLocked);
        Assert.True(Player.axe.Object.Active);
    }

    [Fact]
    public void WhoDiesSeesTheDeathWindowAndLivesAgain()
    {
        Player.PlayerDamagable.TakeFlatDamage(100, AbstractDamagable.DamageType.FireRaft);
        Run(1);
        Assert.Equal(GameState.Dead, Game.State);
        Assert.False(Player.axe.Object.Active);

        Hud.DeadWindow.Button_Continue();
        Run(1);
        Assert.Equal(GameState.InGame, Game.State);
        Assert.Equal(1, Player.Stats.currentHealth, 0.01f);
        var start = Place;
        Hold(0.3f, Key.W);
        Assert.NotEqual(start, Place);
    }

    [Fact]
    public void TheOtherViewShowsTheBodyAndTurnsIt()
    {
        Game.Press("ChangeView");
        Run(1);
        Assert.False(Player.cameraControll.IsFPSCamera());
        Assert.True(Player.CurrentCustomizationPlayer!.Object.ActiveInScene);
        Assert.True(Vector3.Distance(Player.cameraControll.mainCamera.Object.Position, Player.rotateX.Position) > 1);

        Game.Turn(400);
        Hold(1.5f, Key.W);
        var (view, body) = (Player.cameraControll.mainCamera.Object.Angles.Y, Player.fpsController.Object.Angles.Y);
        Assert.InRange(MathF.Abs(Rotations.Wrap(view - body + 180) - 180), 0, 10);
    }
}
