namespace Quorin.UI;

/// <summary>The sound of the interface itself.</summary>
public static class InterfaceSound
{
    const string ClickPath = "event:/UI/ui_click";

    static Sound? click;

    public static void Click()
    {
        if (click is not { IsValid: true }) click = Audio.Create(ClickPath);
        click.Start();
    }
}
