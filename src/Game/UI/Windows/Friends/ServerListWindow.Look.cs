namespace Quorin.UI.Windows;

public sealed partial class ServerListWindow
{
    const float Width = 1180, Height = 800;

    public DropDown RegionDropdown = null!;
    public Button EnterNewIDButton = null!, connectGameButton = null!;

    protected override void Build(Element screen)
    {
        screen.Veil();
        var body = screen.Window("ConnectListServerWindow/Title", Width, Height, Button_Close);
        var ways = body.Row(name: "Ways");
        EnterNewIDButton = ways.Button("ConnectListServerWindow/EnterId", Button_EnterNewID).Wide(340);
        ways.Button("FriendList/Title", Button_Friends).Wide(240);
        ways.Space();
        RegionDropdown = ways.DropDown([], 0).Wide(220);
        BuildList(body);
        var buttons = body.Row(name: "Buttons");
        DeleteButton = buttons.Button("ConnectListServerWindow/Forget", Button_Delete).Wide(300);
        buttons.Space();
        connectGameButton = buttons.Button("ConnectGameWindow/Connect", Join, Theme.PrimaryButton).Wide(340);
    }
}
