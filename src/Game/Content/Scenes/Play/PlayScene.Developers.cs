namespace Quorin;

public static partial class PlayScene
{
    static void AddDeveloperTools(BaseUIManager ui)
    {
        var windows = ui.Object;
        ui.CheatButton = CheatButton.Add(ui.InGameWindow.Place);
        ui.CheatPanel = windows.Window(new CheatPanel(), WindowOrder.Menu);
        ui.CheatPanel.addedCustomPanel = Sub(new CheatAddCustomItem());
        ui.CheatPanel.subPanels =
            [ui.CheatPanel.addedCustomPanel, Sub(new CheatTravelIsland()), Sub(new CheatChristmas()), Sub(new CheatHoliday()), Sub(new CheatAdsRemoteMonitoring())];

        T Sub<T>(T panel) where T : CheatSubPanel => windows.Window(panel, WindowOrder.Popup);
    }
}
