namespace Quorin.UI.Windows;

/// <summary>Darkens the world behind windows that lie over the HUD.</summary>
public partial class BlackScreenWindow
{
    protected override void Build(Element screen) => screen.Veil();
}

public partial class CreativeModeLockWindow : PopupWindow
{
    public void Button_Ok() => Button_Yes();
}

public partial class UnlockSaveSlotWindow
{
    public Label priceText = null!;

    public void OpenWindow(int price, Action? ok, Action? cancel)
    {
        priceText.SetKey("UnlockSlotAccept/Ok/Title", price);
        OpenWindow(ok, cancel);
    }

    protected override void BuildBody(Element body)
    {
        base.BuildBody(body);
        priceText = body.Text("", Theme.HeadingSize);
        priceText.Colour = Theme.Accent;
    }
}

public partial class BuyAdditionalSlotWindow
{
    public Label priceText = null!;

    public void OpenWindow(int price, Action? ok, Action? cancel)
    {
        priceText.SetKey("Buttons/BuyForPearls", price);
        OpenWindow(ok, cancel);
    }

    protected override void BuildBody(Element body)
    {
        base.BuildBody(body);
        priceText = body.Text("", Theme.HeadingSize);
        priceText.Colour = Theme.Accent;
    }
}

public partial class ResetSettingsWindow
{
    public Label description = null!;

    /// <summary>Says what the page would lose.</summary>
    public ResetSettingsWindow SetDescription(SettingsWindow.SettingsPage page)
    {
        if (page != SettingsWindow.SettingsPage.None) description.Key = $"ResetSettings/Description/{page}Page".Replace("Inputs", "Input");
        return this;
    }

    protected override void BuildBody(Element body) => (description = body.Text("")).Colour = Theme.TextMuted;
}
