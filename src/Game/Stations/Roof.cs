namespace Quorin;

/// <summary>What keeps the rain off a thing. It is looked for seldom, because rays cost.</summary>
/// <param name="under">What must stay dry.</param>
/// <param name="places">In its own space: all of them must be covered. The middle alone when none are named.</param>
public sealed class Roof(Component under, params Vector3[] places)
{
    const float SecondsBetweenLooks = 1.5f, Reach = 5;

    readonly RayHit[] hits = new RayHit[4];

    readonly Vector3[] places = places.Length > 0 ? places : [Vector3.Zero];
    float lookedUntil;
    bool isThere;

    /// <summary>To be asked in every frame of rain.</summary>
    public bool KeepsDry()
    {
        if (Time.Now >= lookedUntil) Look();
        return isThere;
    }

    public void Look()
    {
        if (!LayerManager.HasInstance) return;

        lookedUntil = Time.Now + SecondsBetweenLooks;
        isThere = Array.TrueForAll(places, IsCovered);
    }

    bool IsCovered(Vector3 place)
    {
        var count = Physics.Rays(under.Object.ToWorld(place), Vector3.UnitY, Reach, LayerManager.Instance.raftLayerMask, hits);
        foreach (ref readonly var hit in hits.AsSpan(0, count))
            if (!hit.Object.IsWithin(under.Object)) return true;
        return false;
    }
}
