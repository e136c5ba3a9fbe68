namespace Quorin.Weapons;

// What the thrown hook meets. Only its owner's machine decides: on all others it is a picture.
public partial class Hook : INetStreamed
{
    const float SeaDepth = 0.2f, WaterDrag = 1.6f;

    readonly List<Collider> passedBy = [];
    Vector3? seenAt;

    public NetStreamKind StreamKind => NetStreamKind.State;

    bool IsThrown => IsOwn && IsLocal && !inHand;

    /// <summary>Where a hook flies is sent only while nothing carries it.</summary>
    public void SerializeNetView(NetStream stream)
    {
        if (!stream.IsWriting) seenAt = stream.Read<Vector3>();
        else if (Object.Parent is null) stream.Write(Object.Position);
    }

    public void OnWaterCollision()
    {
        // Hauled in, it skips over the waves.
        if (isAfloat) return;

        isAfloat = true;
        cachedRB.Halt();
        cachedRB.Drag = WaterDrag;
        ParticleManager.Instance.OrNull()?.SpawnSplashWater(Object.Position - Vector3.UnitY * SeaDepth);
        AudioManager.Instance.OrNull()?.PlayAtPosition("event:/Environment/env_bobber", Object.Position);
    }

    protected override void OnContact(Contact contact)
    {
        if (!IsThrown) return;

        if (contact.Other.Object.Tag == "Water") OnWaterCollision();
        // Nothing pulls it through a raft, the trader's neither, and while it is out his hands stay full.
        else if (contact.Other.Object.Layer == Layers.Raft) PickupHook(damagedHook: true);
        else if (contact.Other.Object.InChildren<HookableTrigger>() is { } catchable)
        {
            // The corners of what is wide lie farther out than the catch begins.
            catchable.OnHooked();
            if (!hookedItem.IsAlive()) PassBy(contact.Other);
        }
    }

    /// <summary>What lies at the raft, in a net or on a friend's hook is not caught, and would hold a hook that is hauled in behind it.</summary>
    void PassBy(Collider thing)
    {
        Physics.Ignore(meshCollider, thing);
        passedBy.Add(thing);
    }

    void MeetAllAgain()
    {
        foreach (var thing in passedBy) Physics.Ignore(meshCollider, thing, ignore: false);
        passedBy.Clear();
    }

    protected override void OnTriggerEnter(Collider other)
    {
        if (!IsThrown) return;

        if (other.Object.Tag is "Diro" or "Spikes") PickupHook(damagedHook: false);
        else other.Get<HookableTrigger>()?.OnHooked();
    }

    void FollowOwner()
    {
        if (Object.Parent is not null) seenAt = null;
        else if (seenAt is { } place) Object.Position = Vector3.Lerp(Object.Position, place, Ease.ThisFrame(10));
    }
}
