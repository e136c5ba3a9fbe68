namespace Quorin.UI.ButtonActions;

/// <summary>Shows the gamepad button of an action.</summary>
public sealed class InputHintControllerActionImage : Component
{
    public string actionName = "Horizontal";
    public Image image = null!;
    public bool disableForNoneController;

    (bool, int)? shown;

    protected override void OnFrame()
    {
        if (shown == ControllerGlyphs.State) return;

        shown = ControllerGlyphs.State;
        var picture = ControllerGlyphs.IsGamepadInput ? ControllerGlyphs.Of(actionName)?.sprite : null;
        if (picture is not null) (image.Enabled, image.Sprite) = (true, picture);
        else if (disableForNoneController) image.Enabled = false;
    }
}
