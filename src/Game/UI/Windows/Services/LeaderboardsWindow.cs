namespace Quorin.UI.Windows;

/// <summary>The player's own best numbers: nobody else's are known here.</summary>
public sealed class LeaderboardsWindow : HonoursWindow
{
    protected override string TitleKey => "Leaderboards/Title";
    protected override float Height => 610;

    protected override string Fill(Element list, DesktopSocialManager honours)
    {
        foreach (var type in Enum.GetValues<LeaderboardType>())
        {
            var row = list.Box(Theme.Card.Normal, $"{type}").High(76);
            row.Label($"Leaderboards/{type}").Spread(new Edges(28, 8, 160, 8)).VerticalAlign = VerticalAlign.Middle;
            var score = row.Text($"{honours.GetScore(type)}", Theme.HeadingSize).Pin(Spot.Right, -28);
            (score.Weight, score.Wraps) = (FontWeight.Bold, false);
        }
        return Texts.Get("Leaderboards/Text");
    }
}
