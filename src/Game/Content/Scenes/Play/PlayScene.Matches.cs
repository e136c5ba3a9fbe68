namespace Quorin;

public static partial class PlayScene
{
    static void AddMatches(BaseUIManager ui)
    {
        var windows = ui.Object;
        ui.PvPScorePanel = windows.Window(new PvPScorePanel(), WindowOrder.Hud);
        ui.PvPPreviewCustomizationPlayersNameplate = windows.Window(new PvPPreviewNameplateWindow(), WindowOrder.Hud);
        ui.BuildingWindowPvPVariant = windows.Window(new BuildingWindow { IsPvPVariantWindow = true }, WindowOrder.Items, nameof(ui.BuildingWindowPvPVariant));
        ui.PvPKillerVictimWindow = windows.Window(new PvPKillerVictimWindow(), WindowOrder.Hud);
        ui.PvPMatchResultsTable = windows.Window(new PvPMatchResultsTable(), WindowOrder.Menu);
        ui.PvPFinishMatchWindow = windows.Window(new PvPFinishMatchWindow(), WindowOrder.Menu);
        ui.PvPFinishMatchMomentOfGlory = windows.Window(new PvPFinishMatchMomentOfGlory(), WindowOrder.Menu);
        ui.PvPFinishMatchTopPanel = windows.Window(new PvPFinishMatchTopPanel(), WindowOrder.Menu + 1);
        ui.PvPSpawnObjectMenu = windows.Window(new PvPSpawnObjectMenu
        {
            PvPItemSpawnerPrefab = MatchTemplates.ItemPlace, PvPSpawnPointPrefab = MatchTemplates.Start, PvPFlagBasePrefab = MatchTemplates.Base,
        }, WindowOrder.Menu);
        ui.PvPFinishMatchPopup = windows.Window(new PvPFinishMatchPopup(), WindowOrder.Popup);
        ui.PvPNewLevelPopup = windows.Window(new PvPNewLevelPopup(), WindowOrder.Popup + 1);
        ui.PvPPlayerProfile = windows.Window(new PvPPlayerProfile(), WindowOrder.Popup);
    }
}
