namespace Quorin.Interaction;

/// <summary>Something a player can look at and use. Each use is repeated on the other players' machines.</summary>
public abstract class InteractionObject : Component
{
    const int NoId = -1;

    /// <summary>How near a player has to be.</summary>
    public float distanceInteract = 3;

    /// <summary>The owner has given <see cref="internalId"/>, and nothing else may name this object.</summary>
    public bool isStaticId;
    public int internalId = NoId;

    int childIndex = NoId;
    BasePoolingBuilding? building;
    NetView? networkView;

    /// <summary>All that are enabled, in the order of enabling.</summary>
    public static List<InteractionObject> Cache { get; set; } = [];

    /// <summary>Equal on all machines: the number of the piece, of the network view or of the place on the island. -1 for none.</summary>
    public int id
    {
        get
        {
            if (isStaticId && internalId != NoId) return internalId;
            // A piece in the pool, or one that belongs to an island, has a number that is not its own.
            if (building is { isSpawned: true }) internalId = building.id;
            else if (networkView.IsAlive()) internalId = networkView.ViewId ^ int.MinValue;
            return internalId;
        }
        set => internalId = value;
    }

    /// <summary>Tells the things on one piece apart.</summary>
    public int ChildIndex => childIndex != NoId || !building.IsAlive() ? childIndex : childIndex = building.GetChildIndexIO(this);

    /// <summary>Numbers those of an island. All who built the same island get the same numbers.</summary>
    public static void UpdateIds()
    {
        var next = 0;
        foreach (var thing in Scene.All<InteractionObject>())
            if (!thing.networkView.IsAlive()) thing.internalId = next++;
    }

    public static InteractionObject? Find(int id, int child) => Cache.Find(thing => thing.IsAlive() && thing.id == id && thing.ChildIndex == child);

    public void Fill()
    {
        if (!building.IsAlive()) building = Object.InParents<BasePoolingBuilding>();
        if (!networkView.IsAlive()) networkView = Object.InParents<NetView>();
    }

    public void SetInteractable() => (Object.Layer, Object.Tag) = (Layers.Interactions, "Interactable");

    /// <summary>Called in every frame in which the player looks here from near enough, and once for each use by another player.</summary>
    /// <param name="instigator">The player, or the copy of a player who sits elsewhere.</param>
    /// <param name="forceAction">The use has happened and is only repeated here.</param>
    public abstract void Interact(Player instigator, bool forceAction);

    /// <summary>The player looks away.</summary>
    public virtual void InteractOut() { }

    /// <summary>The player at this machine has used it, but somebody else was quicker.</summary>
    internal virtual void OnRefused(Player player) { }

    public virtual bool CanInteract(float distanceHit, Player player) => distanceHit <= distanceInteract;

    /// <summary>Takes the state that another player sent.</summary>
    public virtual void RPC_Interact(object[] data) { }

    /// <summary>Sends the state to the others.</summary>
    public virtual void UpdateRemoteInteractionObject() => Log.Warning($"Warning.{this} not implemented method UpdateRemoteInteractionObject");

    protected override void OnEnabled()
    {
        Cache.Add(this);
        Fill();
    }

    protected override void OnDisabled()
    {
        isStaticId = false;
        Cache.Remove(this);
    }

    /// <summary>Shows the key to the player who looks; true when the use happens now.</summary>
    protected static bool Offer(Player instigator, bool forceAction, SceneObject? button = null)
    {
        if (instigator.IsLocal) (button ?? BaseUIManager.Instance.buttonInteract).Active = true;
        return forceAction || InputController.Instance.InteractionPressed();
    }

    /// <summary>With an axe out, the furniture of the raft is there to be chopped; that of an island stays.</summary>
    protected bool YieldsTo(Player player) => building is { isSpawned: true } && HoldsAxe(player);

    protected static bool HoldsAxe(Player player) => player.Inventory.activeSlot.slotModel?.IsItemType(ItemType.Axe) == true;

    /// <summary>Whoever plays elsewhere has swallowed before he is seen to.</summary>
    protected static bool IsEating(Player player) => player.IsLocal && player.armsAnimator.EatAnimNow;

    protected static void Refuse(Player instigator) => instigator.Interactions.ButtonDisableIteract();

    /// <summary>The press is spent; its button goes.</summary>
    protected static void BeginAction(Player instigator)
    {
        instigator.Interactions.doActionFrame = true;
        if (instigator.IsLocal) BaseUIManager.Instance.buttonInteract.Active = false;
    }

    protected static void PlayFor(Player instigator, string sound)
    {
        if (instigator.IsLocal) AudioManager.Instance?.Play(sound);
    }
}
