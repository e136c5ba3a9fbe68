namespace Quorin.Engine;

/// <summary>Draws the sea out to the horizon, around whichever camera looks at it. Its waves follow the weather's shader globals.</summary>
public sealed class Sea : Component
{
    public static Sea? Current { get; private set; }

    /// <summary>The height of calm water as it is drawn. Decks stand at 1, and must stay dry.</summary>
    public float Level { get; set; } = 0.78f;

    protected internal override void OnEnabled() => Current = this;

    protected internal override void OnDisabled()
    {
        if (ReferenceEquals(Current, this)) Current = null;
    }
}
