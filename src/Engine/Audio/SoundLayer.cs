namespace Quorin.Engine;

/// <summary>One recording of a sound event. Several of them sound together.</summary>
/// <param name="Loudness">Of its loudest tenth of a second, in decibels below full scale.</param>
public sealed record SoundLayer(float Seconds, float Loudness, SoundRecipe Recipe)
{
    /// <summary>Takes that differ a little; one is chosen at every start.</summary>
    public int Variants { get; init; } = 1;

    /// <summary>Painted once for each ear, for sounds that surround the player.</summary>
    public bool IsWide { get; init; }

    /// <summary>Each start is played up to this share higher or lower.</summary>
    public float PitchSpread { get; init; }

    /// <summary>Strength and speed of the layer by a parameter of the event; null keeps both at 1.</summary>
    public string? Parameter { get; init; }
    public Func<float, float> Gain { get; init; } = _ => 1;
    public Func<float, float> Pitch { get; init; } = _ => 1;
}
