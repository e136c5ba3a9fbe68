namespace Quorin.UI.ButtonActions;

/// <summary>A sentence that names the button of an action.</summary>
public sealed class LocalizedInputAction : Component
{
    public string localizedKey = "INSERT_KEY_HERE";
    public Label textObject = null!;
    public string actionName = "";

    protected override void OnStarted()
    {
        Texts.Changed += Refresh;
        Refresh();
    }

    protected override void OnDestroyed() => Texts.Changed -= Refresh;

    void Refresh()
    {
        var glyph = ControllerGlyphs.Of(actionName);
        var shown = glyph is { spriteIndex: >= 0 } && ControllerGlyphs.IsGamepadInput
            ? $"<sprite=\"{ControllerGlyphs.SetName}\" index={glyph.spriteIndex}>"
            : glyph?.inputName ?? "";
        textObject.Text = Texts.Get(localizedKey, shown);
    }
}
