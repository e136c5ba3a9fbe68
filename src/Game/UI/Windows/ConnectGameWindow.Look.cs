namespace Quorin.UI.Windows;

public partial class ConnectGameWindow
{
    const float Width = 900;

    protected override void Build(Element screen)
    {
        var body = screen.Dialog("ConnectGameWindow/Title", Width);
        body.Label("ConnectGameWindow/Text").Colour = Theme.TextMuted;
        var row = body.Row(name: "Id");
        idInput = row.TextField(hintKey: "ConnectGameWindow/Hint", changed: OnEditIDEnd).Growing();
        row.Button("ConnectGameWindow/Paste", Button_Paste).Wide(220);
        StatusText = body.Text("");
        var buttons = body.Row(name: "Buttons");
        buttons.Button("Buttons/Back", Button_Close).Growing();
        connectButton = buttons.Button("ConnectGameWindow/Connect", Button_Connect, Theme.PrimaryButton).Growing();
    }
}
