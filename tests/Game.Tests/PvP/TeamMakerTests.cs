namespace Quorin.Tests;

public sealed class TeamMakerTests
{
    /// <summary>Letters are players; those before the bar are a party.</summary>
    [Theory]
    [InlineData("abc|def", "abc", "def")]
    [InlineData("|abcdef", "ace", "bdf")]
    [InlineData("ab|cdef", "abe", "cdf")]
    [InlineData("ab|cde", "abe", "cd")]
    [InlineData("|abcd", "ac", "bd")]
    [InlineData("ab|", "ab", "")]
    public void FriendsStayTogetherAndTeamsAreEven(string players, string team1, string team2)
    {
        var party = players.Split('|')[0];
        var users = players.Replace("|", "").Select(static letter => $"{letter}");
        var (one, two) = TeamMaker.Divide(users, (a, b) => party.Contains(a) && party.Contains(b));
        Assert.Equal((team1, team2), (string.Concat(one), string.Concat(two)));
    }

    [Fact]
    public void APairThatNeitherTeamHasRoomForFightsOnBothSides()
    {
        string[] pairs = ["ab", "cd", "ef"];
        var (one, two) = TeamMaker.Divide("abcdef".Select(static letter => $"{letter}"), (a, b) => pairs.Any(pair => pair.Contains(a) && pair.Contains(b)));
        Assert.Equal((3, 3), (one.Count, two.Count));
    }
}
