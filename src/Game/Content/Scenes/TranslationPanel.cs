namespace Quorin;

/// <summary>The translators' panel: a bar of buttons at the upper edge.</summary>
static class TranslationPanel
{
    public static TranslationToolManager Build(SceneObject parent)
    {
        var canvas = Ui.Canvas("TranslationTool", WindowOrder.Popup + 1, parent);
        var bar = canvas.Box(Theme.Hud, "Panel").Stacked(isHorizontal: true, padding: new Edges(12, 12)).Fitting().Pin(Spot.Top, y: -12);
        var tools = canvas.Object.Add(new LocalizationToolsPanel { panel = bar.Object });

        bar.PlainButton("ID", tools.ChangeTextToID).Wide(70);
        bar.PlainButton("EN", tools.ChangeTextToEn).Wide(70);
        bar.PlainButton("<", tools.PrevLanguage).Wide(50);
        tools.langCode = bar.Text("").Wide(90);
        bar.PlainButton(">", tools.NextLanguage).Wide(50);
        bar.PlainButton("OK", tools.Translate).Wide(70);
        if (tools.urlManual.Length > 0) bar.PlainButton("?", tools.OpenHelp).Wide(50);
        bar.PlainButton("×", tools.Close).Wide(50);
        bar.Object.Active = false;
        return canvas.Object.Add(new TranslationToolManager { ToolsPanel = tools });
    }
}
