namespace Quorin.UI;

/// <summary>A key cap, or a gamepad button, that always fits the device in the player's hands.</summary>
public sealed class ActionHint : Component
{
    public int actionId;

    /// <summary>For keys that mean the same as the action without being bound to it, such as escape for "back".</summary>
    public string? keyName;

    /// <summary>The device to name where key and mouse button do the same.</summary>
    public ControllerType first = ControllerType.Keyboard;

    public Image picture = null!;
    public Element cap = null!;
    public Label text = null!;

    /// <summary>Frames until a key that was chosen anew must show.</summary>
    const int LookEvery = 20;

    (bool Gamepad, int Action, string? Key)? shown;

    protected override void OnEnabled() => shown = null;

    protected override void OnFrame()
    {
        var wanted = (ControllerGlyphs.IsGamepadInput, actionId, keyName);
        if (shown == wanted && Time.Frame % LookEvery != 0) return;

        shown = wanted;
        var glyph = Glyph();
        var sprite = glyph?.sprite;
        picture.Sprite = sprite;
        picture.Object.Active = sprite is not null;
        cap.Object.Active = sprite is null && glyph is { inputName.Length: > 0 };
        text.Text = glyph?.inputName ?? "";
    }

    GlyphRecord? Glyph()
    {
        if (ControllerGlyphs.IsGamepadInput) return ControllerGlyphs.Of(actionId, first);
        if (TouchControls.AreWanted) return null;
        return keyName is null ? ControllerGlyphs.Of(actionId, first) : new(-1, keyName);
    }
}
