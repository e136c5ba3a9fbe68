namespace Quorin;

public static partial class PlayScene
{
    static void AddParties(BaseUIManager ui)
    {
        var windows = ui.Object;
        ui.PvPLoadingScreen = windows.Window(new PvPLoadingScreen(), WindowOrder.Menu);
        ui.PvPRespawnWindow = windows.Window(new PvPRespawnWindow(), WindowOrder.Menu);
        ui.PvPAFKWarningPopup = windows.Window(new PvPAFKWarningPopup(), WindowOrder.Popup);
        ui.PvPPromoPopup = windows.Window(new PvPPromoPopup { isNotice = true }, WindowOrder.Popup);
        ui.PvPReconnectPopup = windows.Window(new PvPReconnectPopup(), WindowOrder.Popup);
    }
}
