namespace Quorin.Weapons;

public sealed partial class BowArrow : INetStreamed
{
    const float StrongestShot = 100;

    NetView? networkView;
    Vector3 stuckAt;
    Quaternion stuckTurn = Quaternion.Identity;

    public NetStreamKind StreamKind => NetStreamKind.State;

    bool IsOnline => Net.InRoom && networkView is { ViewId: > 0 };
    bool IsOwn => !IsOnline || networkView!.IsMine;

    /// <summary>Whoever took it asks its owner, who takes it away for all.</summary>
    [NetCall(From = NetSender.Anyone)]
    public void DestroyArrow()
    {
        if (!IsOnline) Pool.Return(Object);
        else if (networkView!.IsMine) Net.Destroy(Object);
        else networkView.Call(nameof(DestroyArrow), NetTarget.Owner);
    }

    /// <summary>Who comes later sees where it sticks, and who saw it fly sees it in the same place.</summary>
    public void SerializeNetView(NetStream stream)
    {
        if (stream.IsWriting)
        {
            stream.Write(isHitSomething);
            stream.Write(isHitSomething ? stuckAt : default);
            stream.Write(isHitSomething ? stuckTurn : Quaternion.Identity);
            return;
        }
        const float sameHole = 0.3f;
        var (isStuck, place, turn) = (stream.Read<bool>(), stream.Read<Vector3>(), stream.Read<Quaternion>());
        if (!isStuck || !float.IsFinite(place.LengthSquared() + turn.LengthSquared())) return;
        if (isHitSomething && Vector3.Distance(stuckAt, place) < sameHole) return;

        turn = Quaternion.Normalize(turn);
        var way = Vector3.Transform(Vector3.UnitZ, turn);
        var layers = LayerManager.Instance.bowArrowLayerMask & ~LayerMask.Of(Layers.Player, Layers.Water);
        StayIn(Physics.Ray(place - way * sameHole, way, Length + 3 * sameHole, layers, out var hit) ? hit.Object : null, place, turn);
    }

    [NetCall(From = NetSender.Owner)]
    void RPC_Shoot(Vector3 force, int DamagableId)
    {
        if (force.Length() is not (> 0 and < StrongestShot)) return;

        Shoot(force, DamagableId > 0 ? AbstractDamagable.Get(DamagableId) : null);
    }

    /// <summary>What it stuck in was taken away.</summary>
    protected override void OnDisabled()
    {
        // It may rest in the pool for longer than what it flew past.
        Array.Clear(ahead);
        if (isHitSomething && IsOnline && networkView!.IsMine) After(0, () => Net.Destroy(Object));
    }
}
