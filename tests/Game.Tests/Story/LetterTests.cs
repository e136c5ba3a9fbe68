using Quorin.Interaction;
using Quorin.UI;
using Quorin.UI.Windows.Quest;

namespace Quorin.Tests;

public sealed class LetterTests : InterfaceTest
{
    [Theory]
    [InlineData(Key.Escape)]
    [InlineData(Key.E)]
    public void ALetterIsReadAndTellsOnceThatItWasClosed(Key key)
    {
        var letter = Windows.Window(new LetterWindow(), WindowOrder.Popup);
        var closed = 0;
        letter.OpenWindow("Dear finder,\n\nthe code is 140798.", QuestLetterInteractionObject.LetterType.Letter2, () => closed++);
        Pass(0.5f);
        Assert.NotNull(VisibleText.Find("the code is 140798."));
        Tap(key);
        Assert.Equal((false, 1), (letter.isOpen, closed));
    }

    [Fact]
    public void WhatIsMissingShowsWhileLookedAtAndASecondLonger()
    {
        var overlay = Windows.Window(new QuestRestoreTaskWindow(), WindowOrder.Hud);
        Game.GameState = GameState.InGame;
        QuestResourceInteractionObject.ResourcesRestore[] needs = [new() { ItemType = ItemType.Planks, count = 1, totalCount = 6 }];
        var look = overlay.Object.AllInChildren<FadeGroup>(inactive: true).Last();
        overlay.Show(needs);
        Assert.InRange(look.Alpha, 0, 0.2f);
        for (var i = 0; i < 20; i++)
        {
            overlay.Show(needs);
            Frames(1);
        }
        Assert.Equal(1, look.Alpha);
        Assert.NotNull(VisibleText.Find("1/6"));

        needs[0].count = 4;
        overlay.UpdateInfo(needs);
        Pass(0.9f);
        Assert.Equal(1, look.Alpha);
        Assert.NotNull(VisibleText.Find("4/6"));
        Pass(0.6f);
        Assert.InRange(look.Alpha, 0.1f, 0.9f);
        Pass(1);
        Assert.False(overlay.isOpen);
    }
}
