namespace Quorin.UI;

/// <summary>How far the player is on the way to the next level.</summary>
public partial class LevelProgressBar : Component
{
    public Animator? animator;
    public Slider? levelSlider;
}
