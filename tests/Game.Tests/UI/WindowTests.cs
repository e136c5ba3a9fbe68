using Quorin.UI;
using Quorin.UI.Windows;

namespace Quorin.Tests;

public sealed class WindowTests : InterfaceTest
{
    [Fact]
    public void AWindowOpensAndClosesOnceHoweverOftenItIsTold()
    {
        var window = Windows.Window(new CountingWindow(), WindowOrder.Menu);
        window.CloseWindow();
        window.OpenWindow();
        Assert.False(window.CanControlGamepad());
        Frames(1);
        window.OpenWindow();
        Assert.True(window.CanControlGamepad());
        window.CloseWindow();
        window.CloseWindow();

        Assert.Equal((1, 1), (window.Opened, window.Closed));
    }

    [Fact]
    public void ClosedWindowsRestAndAWindowReopenedInTimeStaysAwake()
    {
        var window = Windows.Window(new CountingWindow(), WindowOrder.Menu);
        Assert.False(window.animator.Enabled);
        window.OpenWindow();
        Pass(1);
        window.CloseWindow();
        Pass(4);
        window.OpenWindow();
        Pass(4);
        Assert.True(window.animator.Enabled);
        Assert.Equal(1, window.Object.Get<FadeGroup>()!.Alpha);

        window.CloseWindow();
        Pass(6);
        Assert.False(window.animator.Enabled);
        Assert.Equal(0, window.Object.Get<FadeGroup>()!.Alpha);
    }

    [Fact]
    public void AWindowThatClosesAndOpensInOneFrameIsOpen()
    {
        var window = Windows.Window(new CountingWindow(), WindowOrder.Menu);
        window.OpenWindow();
        Pass(1);
        window.CloseWindow();
        window.OpenWindow();
        Pass(1);
        Assert.Equal(1, window.Object.Get<FadeGroup>()!.Alpha);
    }

    [Fact]
    public void EscapeAnswersOnlyTheQuestionInFront()
    {
        var answers = new List<string>();
        var behind = Question(answers, "behind");
        var front = Question(answers, "front");
        Tap(Key.Escape);
        Assert.Single(answers);
        Tap(Key.Escape);
        Assert.Equal(2, answers.Distinct().Count());
        Assert.False(behind.isOpen || front.isOpen);
    }

    [Fact]
    public void AQuestionConfirmedAndCancelledAtOnceIsConfirmed()
    {
        var answers = new List<string>();
        var question = Question(answers, "question");
        Hands.Press(GamepadButton.A);
        Hands.Press(GamepadButton.B);
        Frames(2);
        Assert.Equal(["question yes"], answers);
        Assert.False(question.isOpen);
    }

    [Fact]
    public void EscapeAnswersANoticeAsItsOnlyButtonDoes()
    {
        var isRead = false;
        Windows.Window(new PopupWindow { texts = "FrameLockAttention", isNotice = true }, WindowOrder.Popup).OpenWindow(() => isRead = true, null);
        Frames(2);
        Tap(Key.Escape);
        Assert.True(isRead);
    }

    [Fact]
    public void ATextWindowWantsAText()
    {
        string? given = null;
        var window = Windows.Window(new TextInputWindow(), WindowOrder.Popup);
        window.SetTitle("Name").SetButtonText("Done").SetCharacterLimit(5).OpenWindow("", text => given = text, null);
        Frames(2);
        window.Button_Yes();
        Assert.True(window.isOpen);

        Hands.Type("Marie-Luise");
        Frames(1);
        Tap(Key.Enter);
        Assert.Equal("Marie", given);
        Assert.False(window.isOpen);
    }

    PopupWindow Question(List<string> answers, string name)
    {
        var window = Windows.Window(new PopupWindow { texts = "ConfirmDeleteItem" }, WindowOrder.Popup, name);
        window.OpenWindow(() => answers.Add(name + " yes"), () => answers.Add(name + " no"));
        Frames(2);
        return window;
    }

    sealed class CountingWindow : WindowPopup
    {
        public int Opened, Closed;

        protected override void OnOpen() => Opened++;
        protected override void OnClose() => Closed++;
    }
}
