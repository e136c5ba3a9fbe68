namespace Quorin;

public sealed class z_AppInfoReport(string language) : z_BaseReport
{
    public string identifier = Storage.Settings.ApplicationId;
    public string version = Platform.Device.Version;
    public string engineVersion = Environment.Version.ToString();
    public bool isEditor;
    public string appLanguageCode = language;
}
