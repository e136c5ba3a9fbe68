namespace Quorin.Engine;

/// <summary>Names the ground of an object and all below it, so that agents and searches can leave it out.</summary>
public sealed class NavigationArea : Component
{
    /// <summary>Nobody walks there.</summary>
    public const int Blocked = -1;

    /// <summary>All areas, as a set of bits.</summary>
    public const int All = -1;

    /// <summary>0 to 31; ground without a name is 0.</summary>
    public int Area { get; set; } = Blocked;
}
