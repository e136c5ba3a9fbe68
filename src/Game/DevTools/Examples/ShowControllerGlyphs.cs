namespace Quorin;

/// <summary>Shows the gamepad's button for an action, with the action's name below.</summary>
public sealed class ShowControllerGlyphs : Component
{
    public string showGlyphHelpForAction = "Jump";
    public Image glyph = null!;
    public Label description = null!;

    protected override void OnFrame()
    {
        var picture = ControllerGlyphs.IsGamepadInput ? ControllerGlyphs.Of(showGlyphHelpForAction)?.sprite : null;
        glyph.Sprite = picture;
        description.Text = picture is null ? "" : showGlyphHelpForAction;
    }
}
