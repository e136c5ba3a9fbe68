namespace Quorin.UI.Windows;

public partial class PauseWindow
{
    Label hint = null!;
    Button save = null!;

    protected override void Build(Element screen)
    {
        PearlCounterUI = screen.Pearls().Pin(Spot.TopRight, -36, -32);
        ShopActiveOfferTimer.Add(screen).Get<Element>()!.Pin(Spot.TopRight, -36, -100);
        var menu = screen.Menu();
        var title = menu.Label("PauseWindow/Title", Theme.TitleSize);
        (title.Weight, title.HasShadow) = (FontWeight.Bold, true);
        hint = menu.Label("PauseWindow/Hint");
        (hint.Colour, hint.HasShadow) = (Theme.Cloth, true);
        menu.Space(14);
        defaultSelectable = menu.MenuButton("PauseWindow/Continue", MenuIcons.Play, Button_Continue, Theme.PrimaryButton);
        menu.MenuButton("MainMenu/Settings", Icons.Gear, Button_Settings);
        menu.MenuButton("Shop/Title", ScreenIcons.Tag, Button_Shop);
        menu.MenuButton("MainMenu/Customization", MenuIcons.Shirt, Button_Customization);
        save = menu.MenuButton("MainMenu/Save", MenuIcons.Save, Button_SaveGame);
        menu.MenuButton("FriendList/Title", MenuIcons.Friends, Button_Friends);
        menu.MenuButton("PauseWindow/Invite", MenuIcons.Share, Button_Invite);
        menu.MenuButton("PauseWindow/MainMenu", MenuIcons.Home, Button_MainMenu);
        menu.MenuButton("MainMenu/Exit", MenuIcons.Exit, Button_ExitGame);
        var small = menu.Row(12, name: "Small");
        small.MenuIcon(MenuIcons.Copy, Button_CopyId, "PauseWindow/CopyId");
        small.MenuIcon(MenuIcons.Trophy, Button_ShowAchievements, "MainMenu/Achievements");
        small.MenuIcon(MenuIcons.Report, Button_SendBugReport, "MainMenu/BugReport");
        small.Space();
        small.HintLine(ActionIds.Back, "PauseWindow/Continue", "Esc");
    }
}
