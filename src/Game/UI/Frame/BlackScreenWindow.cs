namespace Quorin.UI.Windows;

/// <summary>Darkens the world behind windows that lie over the HUD.</summary>
public class BlackScreenWindow : WindowPopup
{
    protected override void Build(Element screen) => screen.Veil();
}
