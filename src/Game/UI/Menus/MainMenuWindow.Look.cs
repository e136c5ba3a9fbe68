namespace Quorin.UI.Windows;

public partial class MainMenuWindow
{
    Button playButton = null!, saveButton = null!;

    protected override void Build(Element screen)
    {
        var menu = screen.Menu();
        menu.Logo();
        playButton = menu.MenuButton("MainMenu/Play", MenuIcons.Play, Button_PlayGame, Theme.PrimaryButton);
        CreativePriceTag.Add(menu.MenuButton("MainMenu/Creative", Icons.Hammer, Button_CreativeGame).Element);
        menu.MenuButton("MainMenu/Join", MenuIcons.Friends, Button_JoinGame);
        _pvpButton = menu.MenuButton("MainMenu/PvP", MenuIcons.Swords, Button_PvP).Object;
        PvPPromoNotification = _pvpButton.Get<Element>()!.Badge(Icons.Star, Spot.TopRight).Object;
        menu.MenuButton("MainMenu/Customization", MenuIcons.Shirt, Button_Customization);
        menu.MenuButton("MainMenu/Settings", Icons.Gear, Button_Settings);
        menu.Space(6);

        var small = menu.Row(12, name: "Small");
        showAchievementButton = small.MenuIcon(MenuIcons.Trophy, Button_ShowAchievements, "MainMenu/Achievements").Object;
        saveButton = small.MenuIcon(MenuIcons.Save, Button_SaveGame, "MainMenu/Save");
        small.MenuIcon(MenuIcons.Report, Button_SendBugReport, "MainMenu/BugReport");
        small.MenuIcon(MenuIcons.Help, Button_Support, "MainMenu/Support");
        small.Space();
        small.MenuIcon(MenuIcons.Exit, Button_Exit, "MainMenu/Exit");

        PearlCounterUi = screen.Pearls().Pin(Spot.TopRight, -36, -32);
        ShopActiveOfferTimer.Add(screen).Get<Element>()!.Pin(Spot.TopRight, -36, -100);
        var version = screen.Text("", Theme.SmallSize).Pin(Spot.BottomRight, -36, 24);
        version.SetKey("MainMenu/Version", Platform.Device.Version);
        (version.Colour, version.HasShadow) = (Theme.TextMuted, true);
    }
}
