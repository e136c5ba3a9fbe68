namespace Quorin;

/// <summary>Marks the space that a piece takes.</summary>
public sealed class BuildBlockerTrigger : Component
{
    public BaseBuilding buildItem = null!;
}
