namespace Quorin.UI;

/// <summary>The name of the chest that the player looks at.</summary>
public sealed class ChestNameUIText : FadingTextUI
{
    const float SecondsToRead = 2;

    /// <summary>Advice is read first.</summary>
    public void ShowName(string name)
    {
        if (!IsBeingRead) Show(name);
    }

    public void ShowAdvice(string advice) => ShowAtOnce(advice, SecondsToRead);
}
