namespace Quorin.UI;

/// <summary>What a player has achieved in all his matches.</summary>
public sealed class PvPProfileUI : Component
{
    public bool InitForLocalPlayer;

    PvPPlayerNameplate Nameplate = null!;
    Label PathText = null!, PathCurrentLevelText = null!, PathNextLevelText = null!;
    Image PathLevelPercent = null!;
    Label[] medals = [];
    NetMember? initPlayer;

    /// <summary>The counters that icons fly to after a match.</summary>
    public Label Trophies => Nameplate.XPText;
    public Label Kills => medals[0];
    public Label Best => medals[^1];
    public Label WinsOf(PvPMode mode) => medals[1 + (int)mode];

    int lastLocalPlayer;

    static PvPProfileController Path => PvPProfileController.Instance;

    public static PvPProfileUI Build(Element parent, bool isOwn = false)
    {
        var board = parent.Column(20, name: "Profile");
        var widget = new PvPProfileUI { InitForLocalPlayer = isOwn, Nameplate = PvPPlayerNameplate.Build(board, isOwn: isOwn) };
        var way = board.Row(14, 48);
        widget.PathCurrentLevelText = way.Medal("", 48).Wide(48).Object.InChildren<Label>(inactive: true)!;
        widget.PathLevelPercent = way.Area("Track").Growing().Bar(Theme.Accent, 0);
        widget.PathLevelPercent.Parent!.Spread(new Edges(0, 14));
        widget.PathNextLevelText = way.Medal("", 48).Wide(48).Object.InChildren<Label>(inactive: true)!;
        widget.PathText = board.Text("", 22);
        (widget.PathText.Align, widget.PathText.Colour) = (TextAlign.Centre, Theme.TextMuted);
        var line = board.Row(18, 90);
        widget.medals = [.. new[] { ScreenIcons.Skull, ModeIcons.Of(PvPMode.DM), ModeIcons.Of(PvPMode.TDM), ModeIcons.Of(PvPMode.CTF), ModeIcons.Of(PvPMode.FreeMode), ScreenIcons.Crown }.Select(Medal)];
        return board.Object.Add(widget);

        Label Medal(Sprite icon)
        {
            var medal = line.Area("Medal").Growing();
            medal.Picture(icon).Sized(40, 40).Pin(Spot.Top).Tint = Theme.Accent;
            var number = medal.Text("0", 26).Pin(Spot.Bottom);
            (number.Weight, number.Wraps) = (FontWeight.Bold, false);
            return number;
        }
    }

    public void Init(NetMember player)
    {
        initPlayer = player;
        foreach (var (label, count) in medals.Zip(PvPProfileController.GetMedals(player))) label.Text = $"{count}";
        var xp = PvPProfileController.GetLevelAndXP(player).XP;
        var level = Path.GetProgressionPathCurrentLevel(xp);
        (PathCurrentLevelText.Text, PathNextLevelText.Text) = ($"{level}", $"{Path.GetProgressionPathNextLevel(xp)}");
        PathLevelPercent.Fill = Path.GetProgressionPathPercent(xp);
        PathText.Text = level < Path.GetMaxLevel() ? $"{xp} / {Path.GetProgressionPathNextStageXP(xp)}" : Texts.Get("PvP/UI/HighestLevel");
    }

    public void UpdateNameplate()
    {
        if (initPlayer is not null) Nameplate.Init(initPlayer.UserId);
    }

    protected override void OnEnabled()
    {
        if (!InitForLocalPlayer) return;

        Init(Net.Me);
        UpdateNameplate();
    }

    protected override void OnFrame()
    {
        if (!Net.InRoom || initPlayer is null || initPlayer.Number == lastLocalPlayer) return;

        lastLocalPlayer = initPlayer.Number;
        UpdateNameplate();
    }
}
