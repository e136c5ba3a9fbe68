namespace Quorin.Interaction;

/// <summary>Something whose contents a player takes with one press.</summary>
public abstract partial class BasePickable : Component
{
    public static readonly List<BasePickable> Cache = [];

    [Wired] public SlotModel SlotModel = null!;
    public WaterPickableType waterPickableType;
    public int internalId = -1;

    protected NetView? networkView;

    /// <summary>-1 without a network view.</summary>
    public int ViewID => networkView.OrNull()?.ViewId ?? -1;

    /// <summary>Peers name those without a network view by their order in the scene.</summary>
    public static void UpdateIds()
    {
        var next = 0;
        foreach (var pickable in Scene.All<BasePickable>())
            if (pickable.networkView is null) pickable.internalId = next++;
    }

    public abstract void OnPickUp();
    public abstract bool CanPickup();

    /// <summary>Moves the contents into the bag of the player at this machine; false when something had to stay.</summary>
    public bool PickupSlotModel(bool updateOrDestroy, bool validateOnMaster)
    {
        var isAllTaken = SlotModel.OnPickup(out _);
        if (updateOrDestroy && Net.HasAuthority && isAllTaken) CallDestroy();
        return isAllTaken;
    }

    public virtual void CallDestroy()
    {
        if (Net.InRoom && ViewID > 0) Net.Destroy(Object);
        else Destroy(Object);
    }

    protected override void OnCreated() => networkView = Get<NetView>();
    protected override void OnEnabled() => Cache.Add(this);
    protected override void OnDisabled() => Cache.Remove(this);
}
