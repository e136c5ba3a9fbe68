namespace Quorin.UI;

/// <summary>The name of the chest that the player looks at.</summary>
public sealed class ChestNameUIText : FadingTextUI
{
    public void ShowName(string name) => Show(name);
}
