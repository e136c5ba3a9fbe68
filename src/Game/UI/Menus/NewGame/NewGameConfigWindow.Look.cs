namespace Quorin.UI.Windows;

public partial class NewGameConfigWindow
{
    const float Width = 1400, Height = 880, RuleWidth = 290, ModeHeight = 118;

    Label rulesHint = null!;

    protected override void Build(Element screen)
    {
        var body = screen.Window("CreativeSettings/Title", Width, Height, Button_Close);
        var modes = body.Row(18, ModeHeight, "Modes");
        survivalButton = Mode(modes, GameConfigFactory.GameType.Survival, MenuIcons.Raft);
        creativeButton = Mode(modes, GameConfigFactory.GameType.Creative, Icons.Hammer);
        CreativePriceTag.Add(creativeButton.Object.Get<Element>()!);
        defaultSelectable = survivalButton.Object.Get<Button>();

        var rules = body.Area("Rules").Growing().Stacked(true, 18);
        creativeConfigContainer = rules.Object.Add<FadeGroup>();
        BuildRules(rules.Column(6).Growing(), rules.Column(6).Growing());

        rulesHint = body.Label("CreativeSettings/Locked", Theme.SmallSize);
        (rulesHint.Colour, rulesHint.Align) = (Theme.TextMuted, TextAlign.Centre);

        var footer = body.Row(name: "Footer");
        footer.HintLine(ActionIds.Back, "Buttons/Back", "Esc");
        friendlyFire = footer.SwitchOption("CreativeSettings/FriendlyFire", SetFriendlyFire, 200);
        friendlyFire.Wide(480);
        footer.Space();
        footer.MenuIcon(MenuIcons.Copy, Button_CopyGameID, "PauseWindow/CopyId");
        footer.MenuIcon(MenuIcons.Share, Button_Invite, "PauseWindow/Invite");
        footer.Button("CreativeSettings/Play", Button_Play, Theme.PrimaryButton).Wide(320).OnGamepad(ActionIds.Play);
    }

    GameModeChangeButton Mode(Element row, GameConfigFactory.GameType type, Sprite icon)
    {
        var button = row.Pressable(Theme.Card, name: $"{type}").Growing();
        var mode = new GameModeChangeButton { GameType = type, NewGameConfigWindow = this };
        button.Clicked = mode.ChangeMode;
        button.Element.Picture(icon, "Icon").Sized(64, 64).Pin(Spot.Left, 28).Tint = Theme.Accent;
        mode.label = button.Element.Label($"{type}", 34).Pin(Spot.Left, 120, 20);
        (mode.label.Weight, mode.label.Wraps) = (FontWeight.Bold, false);
        var hint = button.Element.Label($"CreativeSettings/{type}Hint", Theme.SmallSize).Spread(new Edges(120, 62, 16, 14));
        (hint.Colour, hint.Wraps) = (Theme.TextMuted, false);
        return button.Object.Add(mode);
    }
}
