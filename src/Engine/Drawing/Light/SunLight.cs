namespace Quorin.Engine;

/// <summary>The one light that comes from far away, along its object's forward direction. By night it serves as the moon.</summary>
public sealed class SunLight : Component
{
    /// <summary>The one that shines; the last to be switched on.</summary>
    public static SunLight? Current { get; private set; }

    public Colour Colour { get; set; } = new(1, 0.95f, 0.85f);
    public float Intensity { get; set; } = 1;

    /// <summary>How much of its light a shadow takes away, 0 to 1.</summary>
    public float ShadowStrength { get; set; } = 1;

    protected internal override void OnEnabled() => Current = this;

    protected internal override void OnDisabled()
    {
        if (ReferenceEquals(Current, this)) Current = null;
    }
}
