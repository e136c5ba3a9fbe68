namespace Quorin.UI;

/// <summary>The name of the chest that the player looks at.</summary>
public sealed class ChestNameUIText : FadingTextUI
{
    const float SecondsToRead = 2;

    public void ShowName(string name) => Show(name);
    public void ShowAdvice(string advice) => ShowAtOnce(advice, SecondsToRead);
}
