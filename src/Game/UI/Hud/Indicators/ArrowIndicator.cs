namespace Quorin;

/// <summary>An arrow towards whoever did the damage.</summary>
public sealed record ArrowIndicator(SceneObject Arrow, FadeGroup CanvasGroup)
{
    public float LifeTime { get; set; }
}
