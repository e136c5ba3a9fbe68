namespace Quorin.UI.Windows;

public partial class SelectSlotWindow
{
    const float Width = 1240, Height = 920, CardGap = 16;
    const float CardStep = SaveSlotUI.Height + CardGap;

    protected override void Build(Element screen)
    {
        PearlCounterUi = screen.Pearls().Pin(Spot.TopRight, -36, -32);
        var body = screen.Window("SelectSlotWindow/Title", Width, Height, Button_CloseWindow);
        slotContainer = body.Scroll(CardGap, new Edges(0, 0, 22, 0)).Growing();
        restorer = DamagableSaveRestorer.Add(body);
        var footer = body.Row(name: "Footer");
        footer.HintLine(ActionIds.Back, "Buttons/Back", "Esc");
        footer.Space();
        newGameButton = footer.Button("SelectSlotWindow/New").Wide(280).OnGamepad(ActionIds.Play);
        continueButton = footer.Button("SelectSlotWindow/Continue", look: Theme.PrimaryButton).Wide(320).OnGamepad(ActionIds.Continue);
    }
}
