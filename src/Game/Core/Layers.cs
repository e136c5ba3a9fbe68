namespace Quorin;

/// <summary>The layers of objects. Casts choose theirs through <see cref="LayerManager"/>.</summary>
public static class Layers
{
    public const int Default = 0, Player = 1, Raft = 2, Water = 3, SwimmersFloor = 4, Props = 5, Pickable = 6, Interactions = 7, Damagable = 8;

    // Only casts and overlaps look for these.
    public const int Destractable = 9, BuildTrigger = 10, BuildTriggerCollider = 11, BuildBlockerTrigger = 12, BuildBlockerCarpet = 13,
        TutorialLimits = 14, Phantom = 15;

    /// <summary>Where swimming begins and arrows slow down; nothing bumps into it.</summary>
    public const int WaterVolume = 16;

    /// <summary>Where the raft touches sea, debris, sharks and climbers.</summary>
    public const int RaftVolume = 17;

    /// <summary>What a thrown hook can catch; other debris bumps into it.</summary>
    public const int Hookable = 18;

    /// <summary>What lies about to be taken. Nobody stumbles over it, and nobody who is set down on it flings it away.</summary>
    public const int Lying = 19;

    /// <summary>Where looks find what lies about: all that one sees of it. Nothing bumps into it.</summary>
    public const int Grip = 20;

    /// <summary>Drawn by the eyes of the player only.</summary>
    public const int FirstPerson = 21;

    /// <summary>Hidden from the eyes it belongs to.</summary>
    public const int OwnBody = 22;

    /// <summary>What hits other players in matches.</summary>
    public const int PvPWeaponTrigger = 23;

    /// <summary>Seen by the camera that takes pictures of items, and by no other.</summary>
    public const int Studio = 24;

    /// <summary>Keeps what only casts look for out of the simulation.</summary>
    public static void SetCollisions()
    {
        for (var silent = Destractable; silent <= Phantom; silent++)
            for (var other = 0; other < 32; other++) Physics.SetCollides(silent, other, false);
        for (var other = 0; other < 32; other++) Physics.SetCollides(Grip, other, false);
        for (var other = 0; other < 32; other++) Physics.SetCollides(SwimmersFloor, other, other == Player);
        // Hooks and floats lie on the surface; players go through it.
        Physics.SetCollides(Water, Player, false);
        // One tile is too small for two who push each other.
        Physics.SetCollides(Player, Player, false);
        Physics.SetCollides(Lying, Player, false);
        // It would come to rest on the surface, just above the water that takes it up.
        Physics.SetCollides(Lying, Water, false);
        for (var other = 0; other < 32; other++) Physics.SetCollides(PvPWeaponTrigger, other, other == Player);
        // Tiles lie in the sea and side by side all the time; nobody needs to hear of it.
        foreach (var part in (ReadOnlySpan<int>)[Raft, RaftVolume])
            foreach (var surroundings in (ReadOnlySpan<int>)[Raft, RaftVolume, Water, WaterVolume]) Physics.SetCollides(part, surroundings, false);
        // Debris reaches the raft and other debris with its body, not with the room around it.
        Physics.SetCollides(Hookable, RaftVolume, false);
        Physics.SetCollides(Hookable, Hookable, false);
    }
}
