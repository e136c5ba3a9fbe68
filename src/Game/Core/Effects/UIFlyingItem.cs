namespace Quorin.UI.FX;

/// <summary>What flies across the screen, such as a coin on its way into the purse.</summary>
public sealed class UIFlyingItem : Component
{
    public Image Image = null!;

    public void Init(Sprite picture) => Image.Sprite = picture;
}
