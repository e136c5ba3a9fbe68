namespace Quorin;

public static partial class PlayScene
{
    static void AddHud(BaseUIManager ui)
    {
        ui.UIColors = ui.Object.Add<UIColors>();
        ui.InGameWindow = ui.Object.Window(new InGameWindow(), WindowOrder.Hud);
        var screen = ui.InGameWindow.Place;
        HudGauges.Build(screen, ui);
        HudPrompts.Build(screen, ui);
        HudButtonRow.Build(screen, ui);
        (ui.TradeItemInfoWindow, ui.AdsBoardWindow) = (TradeItemInfoWindow.Build(screen), AdsBoardWindow.Build(screen));
        if (TouchControls.AreWanted) TouchControls.Build(screen, ui);
        ui.ShellCounterInGameWindow = ui.Object.Window(new ShellCounterInGameWindow(), WindowOrder.Hud);
        (ui.PvPCrosshair, ui.PvPDamageIndicator) = (ui.Object.Window(new PvPCrosshair(), WindowOrder.Hud), ui.Object.Window(new PvPDamageIndicator(), WindowOrder.Hud));
        ui.Object.Add<HideInterface>();
    }
}
