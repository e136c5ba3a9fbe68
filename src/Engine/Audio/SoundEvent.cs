namespace Quorin.Engine;

/// <summary>Paints one sound onto an empty signal of the right length.</summary>
public delegate void SoundRecipe(Signal sound, Random random);

/// <summary>A sound as the game names it: what is heard, how loud, and how far it carries.</summary>
public sealed record SoundEvent(string Path, params IReadOnlyList<SoundLayer> Layers)
{
    public bool IsLoop { get; init; }

    /// <summary>Its layers begin anywhere, each for itself: several such loops never sound in step.</summary>
    public bool StartsAnywhere { get; init; }

    /// <summary>Up to this distance the sound keeps its full strength; it is gone at <see cref="Reach"/>.</summary>
    public float Near { get; init; } = 2;
    public float Reach { get; init; } = 45;

    /// <summary>Heard everywhere alike, wherever it is placed.</summary>
    public bool IsEverywhere { get; init; }

    public float FadeOut { get; init; } = 0.35f;
    public string Bus { get; init; } = "bus:/MAIN FX";
    public IReadOnlyList<SoundParameter> Parameters { get; init; } = [];

    public float Seconds => Layers.Max(l => l.Seconds);
}

/// <summary>A number the game sets while the sound plays; it glides there at <paramref name="PerSecond"/>.</summary>
public sealed record SoundParameter(string Name, float Start, float Lowest, float Highest, float PerSecond);
