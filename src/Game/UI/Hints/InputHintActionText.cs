namespace Quorin.UI;

/// <summary>Names the button of an action, by picture or by word.</summary>
public sealed class InputHintActionText : Component
{
    public Label hintText = null!;
    public string actionName = "";
    public bool _useSprite = true;

    (bool, int)? shown;

    protected override void OnFrame()
    {
        if (shown == ControllerGlyphs.State) return;

        shown = ControllerGlyphs.State;
        hintText.Text = ControllerGlyphs.Of(actionName) switch
        {
            null => "-",
            { spriteIndex: >= 0 } glyph when _useSprite => $"<sprite=\"{ControllerGlyphs.SetName}\" index={glyph.spriteIndex}>",
            var glyph => glyph.inputName,
        };
    }
}
