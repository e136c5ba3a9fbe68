namespace Quorin.Engine;

/// <summary>A toggle whose text and picture turn dark on the lit board.</summary>
sealed class TabToggle : Toggle
{
    /// <summary>What turns dark: the picture and the text.</summary>
    public SceneObject Face { get; set; } = null!;

    protected internal override void OnFrame()
    {
        base.OnFrame();
        var ink = IsOn ? Theme.TextOnAccent : Interactable ? Theme.Text : Theme.TextMuted.WithAlpha(0.55f);
        foreach (var child in Face.Children)
        {
            if (child.Get<Label>() is { } label) label.Colour = ink;
            if (child.Get<Image>() is { } icon) icon.Tint = ink;
        }
    }
}
