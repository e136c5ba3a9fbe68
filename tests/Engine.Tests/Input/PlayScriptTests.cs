namespace Quorin.Tests;

public sealed class PlayScriptTests : EngineTest, IPlayStage
{
    readonly ManualDevices hands = new();
    readonly List<string> pictures = [];
    string shown = "Continue";

    public PlayScriptTests() => Input.Devices = hands;

    Vector2? IPlayStage.FindText(string text) => text == shown ? new Vector2(300, 200) : null;
    string? IPlayStage.Fact(string name) => name == "health" ? "62.5" : null;
    void IPlayStage.TakePicture(string path) => pictures.Add(path);

    public override void Dispose()
    {
        Input.Devices = new ManualDevices();
        base.Dispose();
    }

    [Fact]
    public void AScriptHoldsKeysClicksTextsAndChecksFacts()
    {
        var held = 0f;
        var clicked = Vector2.Zero;
        Play("""
            # first steps
            press Enter
            hold W 1.5
            click "Continue"
            shot deck.png
            expect health > 50
            expect no "Welcome"
            """, () =>
        {
            if (Input.Held(Key.W)) held += Time.UnscaledDelta;
            if (Input.Down(MouseButton.Left)) clicked = Input.Pointer;
        });

        Assert.Equal(1.5f, held, 0.05f);
        Assert.Equal(new Vector2(300, 200), clicked);
        Assert.Equal(["deck.png"], pictures);
    }

    [Theory]
    [InlineData("wait 1\nexpect \"Welcome\"", "line 2 (expect \"Welcome\"): \"Welcome\" is not on the screen")]
    [InlineData("expect health < 50", "line 1 (expect health < 50): health is 62.5")]
    [InlineData("press Nothing", "line 1 (press Nothing): there is no key or button \"Nothing\"")]
    [InlineData("hold W", "line 1 (hold W): something is missing")]
    [InlineData("do dance", "line 1 (do dance): There is no command \"dance\"; try \"help\"")]
    [InlineData("do help me", "line 1 (do help me): help: lists all commands")]
    [InlineData("dance", "line 1 (dance): nobody knows how to \"dance\"")]
    public void AFailureNamesTheLineAndTheReason(string script, string message) =>
        Assert.Equal(message, Assert.Throws<PlayScriptException>(() => Play(script, () => { })).Message);

    [Fact]
    public void APictureShowsTheGameBeforeTheNextCommand()
    {
        var heldInPicture = false;
        Play("wait 0.05\nshot deck.png\ndown W", () => heldInPicture |= pictures.Count == 1 && pictures.Remove("deck.png") && Input.Held(Key.W));
        Assert.False(heldInPicture);
        Assert.True(Input.Held(Key.W));
    }

    [Fact]
    public void AnExpectationWaitsForWhatIsOnItsWay()
    {
        var frames = 0;
        Play("expect \"Welcome\"", () => shown = ++frames == 60 ? "Welcome" : shown);
        Assert.InRange(frames, 60, 70);
    }

    void Play(string text, Action eachFrame)
    {
        var script = new PlayScript(text, hands, this);
        for (var frame = 0; !script.IsOver && frame < 1000; frame++)
        {
            script.Advance(1 / 60f);
            Frames(1);
            eachFrame();
        }
        Assert.True(script.IsOver);
    }
}
