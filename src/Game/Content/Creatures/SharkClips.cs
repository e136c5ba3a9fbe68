namespace Quorin;

/// <summary>How the shark moves, and what each motion tells the game.</summary>
public static class SharkClips
{
    public static AnimationSet All { get; } = new("Shark", set =>
    {
        set.Bools("NomNom", "RaftAttack", "SpearHit", "Death");
        var body = set.Layer("Body");
        body.State("Swim", Swim()).To("NomNom", "NomNom").To("RaftAttack", "RaftAttack");
        body.State("NomNom", Snap()).To("Swim", When.Not("NomNom")).To("RaftAttack", "RaftAttack");
        body.State("RaftAttack", Gnaw()).To("Swim", 0.3f, When.Not("RaftAttack"));
        body.State("SpearHit", Recoil()).Then("Swim", 0.25f);
        body.State("Death", Die());
        body.Any.To("Death", 0.2f, "Death").To("SpearHit", 0.08f, "SpearHit", When.Not("Death"));
    });

    static AnimationClip Swim() => Wag(new AnimationClip("Swim", 1.5f).Loop(), 1.5f, 1).Turn("Jaw", (0, 5, 0, 0));

    /// <summary>The jaws rise out of the water, snap at whoever swims before them, and sink back.</summary>
    static AnimationClip Snap() => Wag(new AnimationClip("NomNom", 1).Loop(), 1, 1.3f)
        .Move("Trunk", (0, 0, 0.1f, 0), (0.3f, 0, 0.5f, 0.25f), (0.56f, 0, 0.5f, 0.6f), (0.8f, 0, 0.15f, 0.2f))
        .Turn("Head", (0, -14, 0, 0), (0.45f, -24, 0, 0), (0.6f, 4, 0, 0), (0.75f, -4, 0, 0))
        .Turn("Jaw", (0, 30, 0, 0), (0.45f, 42, 0, 0), (0.58f, 0, 0, 0), (0.75f, 12, 0, 0))
        .Mark(0.56f, nameof(Shark.PlaySplash));

    /// <summary>Hangs on the edge of the raft, tears at it and throws its whole weight from side to side.</summary>
    static AnimationClip Gnaw() => new AnimationClip("RaftAttack", 1.2f).Loop()
        .Turn("Trunk", (0, -12, -9, -8), (0.3f, -17, 8, 10), (0.6f, -12, -8, -10), (0.9f, -18, 10, 8))
        .Move("Trunk", (0, 0, 0, 0), (0.3f, 0.06f, 0.06f, -0.05f), (0.6f, 0, 0, 0.06f), (0.9f, -0.06f, 0.08f, -0.05f))
        .Turn("Head", (0, -6, 8, 0), (0.3f, 6, -14, 0), (0.6f, -6, 12, 0), (0.9f, 8, -12, 0))
        .Turn("Jaw", (0, 26, 0, 0), (0.2f, 4, 0, 0), (0.55f, 24, 0, 0), (0.75f, 3, 0, 0), (1.1f, 26, 0, 0))
        .Turn("Tail1", (0, 8, 14, 0), (0.3f, 8, -16, 0), (0.6f, 8, 16, 0), (0.9f, 8, -14, 0))
        .Turn("Tail2", (0, 6, 18, 0), (0.35f, 6, -22, 0), (0.65f, 6, 20, 0), (0.95f, 6, -20, 0))
        .Turn("Tail3", (0, 0, 20, 0), (0.4f, 0, -26, 0), (0.7f, 0, 24, 0), (1, 0, -24, 0))
        .Mark(0.2f, nameof(Shark.PlaySplash)).Mark(0.7f, nameof(Shark.Spikes));

    static AnimationClip Recoil() => new AnimationClip("SpearHit", 0.7f)
        .Turn("Trunk", (0, 0, 0, 0), (0.12f, -16, 22, 28), (0.4f, -4, 8, 10), (0.7f, 0, 0, 0))
        .Turn("Jaw", (0, 10, 0, 0), (0.12f, 44, 0, 0), (0.5f, 8, 0, 0))
        .Turn("Tail2", (0, 0, 0, 0), (0.15f, 0, 34, 0), (0.35f, 0, -20, 0), (0.7f, 0, 0, 0))
        .Turn("Tail3", (0, 0, 0, 0), (0.2f, 0, 36, 0), (0.42f, 0, -24, 0), (0.7f, 0, 0, 0))
        .Mark(0.65f, nameof(Shark.SpearHit));

    /// <summary>A last struggle; then it turns its belly up.</summary>
    static AnimationClip Die() => new AnimationClip("Death", 3.4f)
        .Turn("Trunk", (0, 0, 0, 0), (0.25f, -20, 16, 30), (0.6f, 6, -14, 60), (1.6f, 0, 0, 165), (2.4f, 0, 0, 180))
        .Move("Trunk", (0, 0, 0, 0), (0.3f, 0, 0.25f, 0), (1.4f, 0, -0.1f, 0), (2.8f, 0, 0.1f, 0))
        .Turn("Jaw", (0, 10, 0, 0), (0.25f, 46, 0, 0), (0.9f, 20, 0, 0), (2.4f, 28, 0, 0))
        .Turn("Tail1", (0, 0, 0, 0), (0.3f, 0, 22, 0), (0.6f, 0, -20, 0), (1, 0, 12, 0), (1.8f, 0, 0, 0))
        .Turn("Tail3", (0, 0, 0, 0), (0.35f, 0, 34, 0), (0.7f, 0, -30, 0), (1.1f, 0, 18, 0), (2, 0, 6, 0))
        .Mark(3.3f, nameof(Shark.OnDeathFinish));

    /// <summary>One wave that runs from head to tail and grows on its way.</summary>
    static AnimationClip Wag(AnimationClip clip, float seconds, float strength)
    {
        const int keys = 8;
        foreach (var (bone, reach, lag) in (ReadOnlySpan<(string, float, float)>)[("Trunk", -3, 0), ("Tail1", 8, 0.08f), ("Tail2", 13, 0.2f), ("Tail3", 18, 0.32f)])
            clip.Turn(bone, [.. Enumerable.Range(0, keys).Select(i =>
                (i * seconds / keys, 0f, reach * strength * MathF.Sin((i / (float)keys - lag) * MathF.Tau), 0f))]);
        return clip;
    }
}
