namespace Quorin.Interaction;

/// <summary>Something that can be picked up.</summary>
public abstract partial class BasePickable : Component
{
    public static readonly List<BasePickable> Cache = [];

    public int internalId;

    public static void UpdateIds()
    {
        foreach (var (index, pickable) in Cache.Index()) pickable.internalId = index;
    }

    protected override void OnEnabled() => Cache.Add(this);
    protected override void OnDisabled() => Cache.Remove(this);
}
