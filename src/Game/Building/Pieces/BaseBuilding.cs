namespace Quorin;

public abstract class BaseBuilding : Component
{
    public BuildItemId buildItemId;

    /// <summary>Chosen to go with a removal that is under way: it holds nothing up any more.</summary>
    public bool removed;
}
