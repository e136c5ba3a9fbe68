namespace Quorin.Weapons;

/// <summary>Everything by which one weapon differs from the others.</summary>
/// <param name="Make">The tool that a player gets into his hand.</param>
public sealed record Weapon(ItemType Item, Func<PlayerBaseWeapon> Make)
{
    public required Action<MeshKit> Look { get; init; }
    public required HeldUse Use { get; init; }

    /// <summary>How it lies in the fist, if it does not stand straight up.</summary>
    public Vector3 Turn { get; init; }

    /// <summary>How it strikes at arm's length; null for what flies.</summary>
    public required Blow? Blow { get; init; }

    /// <summary>What it does to whom it hits. Poisoned arrows and bolts hit in a way of their own.</summary>
    public required WeaponHit[] Hits { get; init; }

    /// <summary>Condition lost by one use; 0 for what lasts for ever.</summary>
    public required int Wear { get; init; }

    /// <summary>How the arms carry it.</summary>
    public required string Pose { get; init; }

    /// <summary>How the arms use it: each time in one of these ways.</summary>
    public required string[] Motions { get; init; }

    /// <summary>What is heard of the motion, hit or miss.</summary>
    public required SoundType Swing { get; init; }

    /// <summary>The sound of a blow that it stops.</summary>
    public required string Parry { get; init; }

    /// <summary>More than one of what is thrown away. Whatever stays in the hand is a tool and has a condition.</summary>
    public int Stack { get; init; } = 1;
}

/// <param name="Seconds">What one blow takes: the weight of the weapon.</param>
/// <param name="Reach">How far ahead it hits on a raft.</param>
/// <param name="ReachInMatch">How far it touches in matches.</param>
/// <param name="EndsFirst">Too heavy to begin anew before the last blow is over.</param>
/// <param name="Tip">How far from the fist the point is that hurts in matches; 0 for what sweeps.</param>
public sealed record Blow(float Seconds, float Reach, float ReachInMatch, bool EndsFirst = false, float Tip = 0);
