namespace Quorin;

/// <summary>Something a player can wear.</summary>
public sealed class CustomizationItem
{
    public string id = "";

    /// <summary>It also changes what is seen of the hands, and of the hook in them.</summary>
    public bool canChangeHandView;
}
