namespace Quorin.UI;

/// <summary>The name of a key in the language of the moment.</summary>
public sealed class KeyName : Component
{
    public InputElement element;

    protected override void OnEnabled()
    {
        Texts.Changed += Show;
        Show();
    }

    protected override void OnDisabled() => Texts.Changed -= Show;

    void Show() => Get<Label>()!.Text = ControllerGlyphs.Of(element).inputName;
}
