namespace Quorin.Engine;

/// <summary>A line that holds its body within a distance and gives way a little. Length and ends may change while it works.</summary>
public sealed class SpringJoint : Component
{
    /// <summary>Where the line is tied to this object.</summary>
    public Vector3 Anchor { get; set; }

    /// <summary>What the other end is tied to; nothing means a fixed place in the world.</summary>
    public SceneObject? ConnectedTo { get; set; }
    public Vector3 ConnectedAnchor { get; set; }

    public float MaxDistance { get; set; }

    /// <summary>Newtons for each metre too far.</summary>
    public float Spring { get; set; } = 100;

    /// <summary>Newtons for each metre a second of moving further away.</summary>
    public float Damper { get; set; } = 10;

    protected internal override void OnEnabled() => Simulation.Add(this);
    protected internal override void OnDisabled() => Simulation.Remove(this);

    internal void Pull()
    {
        if (Get<Body>() is not { IsRunning: true, IsKinematic: false } body) return;

        var target = ConnectedTo.OrNull();
        var other = target?.InParents<Body>() is { IsRunning: true, IsKinematic: false } free ? free : null;
        var line = (target?.ToWorld(ConnectedAnchor) ?? ConnectedAnchor) - Object.ToWorld(Anchor);
        var distance = line.Length();
        if (distance <= MaxDistance || distance == 0) return;

        var direction = line / distance;
        var parting = Vector3.Dot((other?.Velocity ?? Vector3.Zero) - body.Velocity, direction);
        var impulse = Impulse(distance - MaxDistance, parting, 1 / body.Mass + (other is null ? 0 : 1 / other.Mass));
        if (impulse <= 0) return;

        body.AddImpulse(direction * impulse);
        other?.AddImpulse(-direction * impulse);
    }

    /// <summary>Reckons with the speed at the end of the step, so that a stiff spring cannot blow up.</summary>
    float Impulse(float excess, float parting, float inverseMass)
    {
        var stiffness = Damper + Spring * Time.Step;
        return (Spring * excess + stiffness * parting) * Time.Step / (1 + stiffness * Time.Step * inverseMass);
    }
}
