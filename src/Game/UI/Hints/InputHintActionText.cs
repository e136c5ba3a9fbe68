namespace Quorin.UI;

/// <summary>Names the button of an action, by picture or by word.</summary>
public sealed class InputHintActionText : Component
{
    public Label hintText = null!;
    public string actionName = "";
    public bool _useSprite = true;

    GlyphRecord? cachedMap;

    protected override void OnFrame()
    {
        cachedMap ??= ControllerGlyphs.Of(actionName);
        hintText.Text = cachedMap switch
        {
            null => "-",
            { spriteIndex: >= 0 } when _useSprite => $"<sprite=\"{ControllerGlyphs.SetName}\" index={cachedMap.spriteIndex}>",
            _ => cachedMap.inputName,
        };
    }
}
