namespace Quorin.UI.ButtonActions;

/// <summary>A sentence that names the button of an action.</summary>
public sealed class LocalizedInputAction : Component
{
    public string localizedKey = "INSERT_KEY_HERE";
    public Label textObject = null!;
    public string actionName = "";

    (bool, int)? shown;

    protected override void OnStarted()
    {
        Texts.Changed += Refresh;
        Refresh();
    }

    protected override void OnFrame()
    {
        if (shown != ControllerGlyphs.State) Refresh();
    }

    protected override void OnDestroyed() => Texts.Changed -= Refresh;

    void Refresh()
    {
        shown = ControllerGlyphs.State;
        var glyph = ControllerGlyphs.Of(actionName);
        var name = glyph is { spriteIndex: >= 0 } && ControllerGlyphs.IsGamepadInput
            ? $"<sprite=\"{ControllerGlyphs.SetName}\" index={glyph.spriteIndex}>"
            : glyph?.inputName ?? "";
        textObject.Text = Texts.Get(localizedKey, name);
    }
}
