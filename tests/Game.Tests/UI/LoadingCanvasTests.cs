using Quorin.UI;

namespace Quorin.Tests;

public sealed class LoadingCanvasTests : InterfaceTest
{
    readonly LoadingCanvas screen;

    public LoadingCanvasTests()
    {
        LoadingScreen.Add(Windows);
        screen = LoadingCanvas.Instance;
        screen.SetVisible(true);
    }

    [Fact]
    public void WithoutNewsTheBarCreepsToItsEndAndStops()
    {
        Assert.Equal("0 / 100", screen._progressText.Text);
        for (var percent = 5; percent <= 100; percent += 5)
        {
            Pass(2.04f);
            Assert.Equal($"{percent} / 100", screen._progressText.Text);
        }
        Pass(6);
        Assert.Equal("100 / 100", screen._progressText.Text);
    }

    [Fact]
    public void TheBarNeverGoesBackButToTheStart()
    {
        screen.SetProgress(0.5f);
        screen.SetProgress(0.3f);
        Assert.Equal("50 / 100", screen._progressText.Text);

        screen.SetProgress(0.98f);
        Pass(2.04f);
        Assert.Equal("103 / 100", screen._progressText.Text);

        screen.SetProgress(0);
        Assert.Equal("0 / 100", screen._progressText.Text);
    }

    [Fact]
    public void ItFadesAwayAndLeavesNothingBehind()
    {
        screen.FadeOut();
        Pass(0.6f);
        Assert.False(screen._canvas.Object.Active);

        var fade = screen.Run(screen.FadeIn());
        Frames(1);
        Assert.True(screen._canvas.Object.Active);
        Pass(0.6f);
        Assert.True(fade.Done);
        Assert.Equal(1, screen._canvasGroup.Alpha);
    }
}
