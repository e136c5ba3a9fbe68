namespace Quorin.Engine;

/// <summary>Lets the simulation move its object, with all colliders below it.</summary>
public sealed class Body : Component, IMover
{
    Vector3 velocity;
    Vector3 spin;
    Vector3? destination;

    public float Mass
    {
        get;
        set
        {
            field = value;
            HasNewMass = true;
        }
    } = 1;

    /// <summary>Moved by the game alone; it pushes others and is not pushed.</summary>
    public bool IsKinematic
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            Halt();
            Wake();
        }
    }

    public bool HasGravity
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            Wake();
        }
    } = true;

    /// <summary>A drag of 1 takes away 2 % of the velocity in each physics step. From 50 on, the body does not move at all by itself.</summary>
    public float Drag { get; set; }
    public float SpinDrag { get; set; } = 0.05f;
    public Axes Frozen { get; set; }

    public Vector3 Velocity
    {
        get => velocity;
        set
        {
            velocity = value;
            if (value != Vector3.Zero) Wake();
        }
    }

    /// <summary>Axis times radians a second.</summary>
    public Vector3 Spin
    {
        get => spin;
        set
        {
            spin = value;
            if (value != Vector3.Zero) Wake();
        }
    }

    public bool IsSleeping { get; private set; }

    internal bool HasNewMass { get; set; }
    internal bool MustWake { get; set; }
    internal bool MustSleep { get; set; }

    public void AddImpulse(Vector3 impulse) => AddVelocity(impulse / Mass);

    public void AddVelocity(Vector3 change)
    {
        if (!IsKinematic) Velocity += change;
    }

    public void Halt() => velocity = spin = Vector3.Zero;

    public void Sleep()
    {
        Halt();
        (MustSleep, MustWake) = (true, false);
    }

    public void Wake() => (MustWake, MustSleep) = (true, false);

    /// <summary>Moves the body there in the next physics step. A kinematic body carries or pushes what is in its way.</summary>
    public void MoveTo(Vector3 position) => destination = position;

    protected internal override void OnEnabled() => ColliderIndex.Regroup(Object);

    protected internal override void OnDisabled()
    {
        Halt();
        destination = null;
        ColliderIndex.Regroup(Object);
    }

    internal void TakeOrders()
    {
        if (destination is { } position) Object.Position = position;
        destination = null;
    }

    internal void Report(Vector3 newVelocity, Vector3 newSpin, bool isSleeping) =>
        (velocity, spin, IsSleeping) = (newVelocity, newSpin, isSleeping);
}
