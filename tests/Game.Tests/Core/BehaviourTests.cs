using Quorin.UI;

namespace Quorin.Tests;

public sealed class BehaviourTests
{
    [Theory]
    [InlineData(25, "FPS: 2")]
    [InlineData(120, "FPS: 99")]
    public void TheFrameRateIsShownAsSoonAsItIsWanted(int rate, string shown)
    {
        using var game = Playthrough.NewRaft();
        game.FramesPerSecond = rate;
        game.Ui.InGameWindow.FpsDisplay!.ToggleActive(true);
        game.Frames(61);
        Assert.InRange(FPSMeterContoller.Instance.AverageFPS, rate - 1, rate);
        Assert.StartsWith(shown, game.Ui.InGameWindow.FpsDisplay.disPlayLabel.Text);
        game.Ui.SettingsWindow.SwitchFPSMeter(false);
        Assert.False(game.Ui.InGameWindow.FpsDisplay.disPlayLabel.Object.Active);
    }

    [Theory]
    [InlineData(30)]
    [InlineData(60)]
    public void SmallMovementsAreTheSameAtEveryFrameRate(int rate)
    {
        using var game = Playthrough.Start();
        game.FramesPerSecond = rate;
        var wheel = new SceneObject("Wheel").Add(new RotateTransform { speedIncrease = 1000, speedRotationMax = 1 });
        var slide = new SceneObject("Slide").Add(new MoverCube { movementSpeed = 0.01f, movementOffsetStartPos = 100, isLeftSide = true });
        wheel.StartRotate();
        game.Frames(rate);
        Assert.Equal(60, wheel.Object.LocalAngles.Y, 1f);
        Assert.Equal(0.6f, slide.Object.LocalPosition.X, 0.02f);
    }
}
