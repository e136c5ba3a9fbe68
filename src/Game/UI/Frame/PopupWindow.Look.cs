namespace Quorin.UI.Windows;

public partial class PopupWindow
{
    const float Width = 820;

    /// <summary>The keys of its texts are "Popup/", this name, and Title, Text, Yes or No.</summary>
    public string texts = "";

    /// <summary>There is nothing to choose, only to read.</summary>
    public bool isNotice;

    /// <summary>Whoever agrees loses something for good.</summary>
    public bool isDangerous;

    /// <summary>The answer costs something at once, or lies where the press fell that brought the question up.</summary>
    public bool ignoresDoublePress;

    protected override void Build(Element screen)
    {
        if (texts == "") texts = GetType().Name.Replace("Window", "");
        var body = screen.Dialog(TextKey("Title"), Width);
        BuildBody(body);
        var buttons = body.Row(name: "Buttons");
        var no = isNotice ? null : buttons.Button(TextKey("No"), Button_No).Growing();
        var yes = buttons.Button(TextKey("Yes"), Button_Yes, isDangerous ? Theme.DangerButton : Theme.PrimaryButton).Growing();
        // Two quick presses must not cost a world.
        _defaultSelectable = isDangerous ? no : yes;
    }

    /// <summary>What stands between the title and the buttons.</summary>
    protected virtual void BuildBody(Element body) => body.Label(TextKey("Text")).Colour = Theme.TextMuted;

    string TextKey(string part) => $"Popup/{texts}/{part}";
}
