namespace Quorin;

/// <summary>What makes two bodies on the same bones look different.</summary>
/// <param name="Girth">Of arms, legs and fingers.</param>
sealed record Figure(SexPlayerType Type, float Shoulders, float Waist, float Hips, float Bust, float Girth)
{
    public static readonly Figure
        Male = new(SexPlayerType.Male, 1, 1, 1, 0, 1),
        Female = new(SexPlayerType.Female, 0.88f, 0.84f, 1.06f, 0.03f, 0.86f);
}
