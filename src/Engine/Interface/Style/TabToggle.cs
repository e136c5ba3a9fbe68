namespace Quorin.Engine;

/// <summary>A toggle whose text and picture turn dark on the lit board.</summary>
sealed class TabToggle : Toggle
{
    /// <summary>What turns dark: the picture and the text.</summary>
    public SceneObject Face { get; set; } = null!;

    protected internal override void OnFrame()
    {
        base.OnFrame();
        // On a board that has lost its light, dark letters would look like the choice that was not made.
        var ink = !Interactable ? Theme.Text.WithAlpha(IsOn ? 1 : 0.5f) : IsOn ? Theme.TextOnAccent : Theme.Text;
        foreach (var child in Face.Children)
        {
            if (child.Get<Label>() is { } label) label.Colour = ink;
            if (child.Get<Image>() is { } icon) icon.Tint = ink;
        }
    }
}
