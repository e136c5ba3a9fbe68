namespace Quorin.UI.Windows;

public sealed partial class PvPMatchResultsTable
{
    static readonly BoxStyle own = new(Theme.Accent.WithAlpha(0.24f), Theme.Radius) { Border = Theme.Accent, BorderWidth = 2 }, others = new(Colour.Hex("FFE7C00E"), Theme.Radius);

    const float Width = 1600, RowHeight = 82, HeightWithoutRows = 350;
    const int FewestRows = 3;

    Element window = null!, lists = null!;
    Button EndGameButton = null!, CloseButton = null!;

    protected override void Build(Element screen)
    {
        screen.Veil();
        var body = screen.Window("Arena/Results", Width, 0);
        window = body.Parent!;
        lists = body.Row(28, name: "Lists").Growing().Fitting(false, false);
        var foot = body.Row();
        foot.Space();
        EndGameButton = foot.Button("Arena/Back", Button_EndGame, Theme.PrimaryButton).Wide(380);
        CloseButton = foot.Button("PauseWindow/Continue", CloseWindow).Wide(300);
    }

    protected override void OnOpen() => SelectFirst(isMatchOver ? EndGameButton : CloseButton);

    void Fill(IReadOnlyDictionary<string, MatchPlayerInfo> scores, int localTeam)
    {
        lists.Object.Clear(immediate: true);
        var isTeamMatch = PvPGameMode.IsForTeams(pvpMode);
        var rows = isTeamMatch ? scores.Values.GroupBy(static info => info.TeamId).Select(static team => team.Count()).DefaultIfEmpty().Max() : scores.Count;
        window.Sized(Width, HeightWithoutRows + RowHeight * Math.Max(rows, FewestRows));
        if (!isTeamMatch)
        {
            List("PvP/Mode/Deathmatch", Theme.Text, null, scores.OrderByDescending(static entry => entry.Value.Kills).ThenBy(static entry => entry.Value.LastKillTime));
            return;
        }
        var ranked = scores.OrderByDescending(entry => entry.Value.GetMVPScore(pvpMode)).ToArray();
        List("Arena/Ours", Theme.Sea, Score, ranked.Where(entry => entry.Value.TeamId == localTeam));
        List("Arena/Theirs", Theme.Bad, Score, ranked.Where(entry => entry.Value.TeamId != localTeam));

        int Score(IEnumerable<MatchPlayerInfo> team) => team.Sum(info => pvpMode == PvPMode.CTF ? info.CapturedFlags : info.Kills);
    }

    void List(string key, Colour colour, Func<IEnumerable<MatchPlayerInfo>, int>? sum, IEnumerable<KeyValuePair<string, MatchPlayerInfo>> players)
    {
        var team = lists.Column(10, name: key).Growing().Fitting(false, false).Wide(0);
        var head = team.Row(0, 72);
        if (sum is not null)
        {
            var score = head.Text($"{sum(players.Select(static entry => entry.Value))}", 60).Wide(96);
            (score.Weight, score.Colour, score.Wraps) = (FontWeight.Bold, colour, false);
        }
        var name = head.Text(sum is null ? PvPGameMode.GetModeText(pvpMode) : Texts.Get(key), 32).Growing().Fitting(false, false);
        (name.Weight, name.Colour) = (FontWeight.Bold, colour);
        foreach (var sign in PvPMatchResultsTableRow.Signs(pvpMode))
            head.Area("Column").Wide(PvPMatchResultsTableRow.ColumnWidth).Picture(sign).Sized(30, 30).Pin(Spot.Centre).Tint = Theme.TextMuted;
        head.Space(16);
        foreach (var (user, info) in players)
            PvPMatchResultsTableRow.Add(team, user == Net.Me.UserId ? own : others).Init(user, info, false, pvpMode, user == mvpPlayerUserId);
    }
}
