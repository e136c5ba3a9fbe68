namespace Quorin.Interaction;

/// <summary>Something that can be used.</summary>
public partial class InteractionObject : Component
{
    /// <summary>Peers name interactables without a network view by this number.</summary>
    public int id;

    public static void UpdateIds()
    {
        var next = 0;
        foreach (var interactable in Scene.All<InteractionObject>())
            if (interactable.Get<NetView>() is null) interactable.id = next++;
    }
}
