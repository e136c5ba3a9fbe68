namespace Quorin.Tests;

public sealed class DeveloperToolTests : EngineTest
{
    static DeveloperToolTests() => ConsoleCommands.AddFrom(typeof(DeveloperToolTests).Assembly);

    [ConsoleCommand("test.give", "gives things")]
    static string Give(string what, DayOfWeek day, float weight = 1.5f) => FormattableString.Invariant($"{what} {day} {weight}");

    [ConsoleCommand("test.fail", "fails")]
    static void Fail() => throw new InvalidOperationException("sunk");

    [Theory]
    [InlineData("test.give \"a plank\" friday", "a plank Friday 1.5")]
    [InlineData("TEST.GIVE rope Monday 0.25", "rope Monday 0.25")]
    [InlineData("test.give rope", "test.give what day [weight]: gives things")]
    [InlineData("test.give rope noday", "test.give what day [weight]: gives things")]
    [InlineData("test.give rope Monday heavy", "test.give what day [weight]: gives things")]
    [InlineData("test.nothing", "There is no command \"test.nothing\"; try \"help\"")]
    [InlineData("test.fail", "sunk")]
    [InlineData("  ", "")]
    public void TypedLinesCallCommandsOrSayWhatIsWrong(string line, string answer)
    {
        Assert.Equal(answer, ConsoleCommands.Run(line));
    }

    [Fact]
    public void DebugLinesStayAsLongAsAsked()
    {
        DebugDraw.Box(Vector3.Zero, Vector3.One, Quaternion.Identity, Colour.White);
        DebugDraw.Line(Vector3.Zero, Vector3.UnitX, Colour.Black, seconds: 0.1f);
        Assert.Equal(13, DebugDraw.Lines.Count());
        Assert.Equal(12, DebugDraw.Lines.Count(line => line.Colour == Colour.White && Vector3.Distance(line.From, line.To) == 2));

        Frames(1);
        Assert.Single(DebugDraw.Lines);
        Frames(10);
        Assert.Empty(DebugDraw.Lines);
    }
}
