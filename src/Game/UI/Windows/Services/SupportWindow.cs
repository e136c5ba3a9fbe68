namespace Quorin.UI.Windows;

/// <summary>Says where help is to be found. Places without an address are not offered.</summary>
public sealed class SupportWindow : PopupWindow
{
    SceneObject mail = null!, meeting = null!;

    static GameRemoteURL Community => new("Community_URL", Storage.Settings.CommunityAddress);

    public void Button_MailTo() => Open($"mailto:{Storage.Settings.SupportMail}");

    protected override void BuildBody(Element body)
    {
        base.BuildBody(body);
        var ways = body.Row(name: "Ways");
        mail = ways.Button("Support/Mail", Button_MailTo).Growing().Object;
        meeting = ways.Button("Support/Community", () => Open(Community.Address)).Growing().Object;
    }

    protected override void OnOpen()
    {
        base.OnOpen();
        mail.Active = Storage.Settings.SupportMail.Length > 0;
        meeting.Active = Community.Address.Length > 0;
        mail.Parent!.Active = mail.Active || meeting.Active;
    }

    static void Open(string address)
    {
        InterfaceSound.Click();
        Platform.Shell.Open(address);
    }
}
