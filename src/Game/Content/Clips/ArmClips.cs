namespace Quorin;

/// <summary>How the arms move that a player sees of himself. Turns are relative to arms that hang ready below the view.</summary>
public static class ArmClips
{
    const string Sway = "Sway", Right = "RightArm", RightLower = "RightForearm", Left = "LeftArm", LeftLower = "LeftForearm";

    /// <summary>Something in the right hand, ready for use.</summary>
    static readonly Pose ready = new Pose().Turn(Right, -7, -2, 0).Turn(RightLower, -6, 0, 0);

    static readonly Dictionary<string, AnimationClip> all = Author().ToDictionary(clip => clip.Name);

    public static AnimationClip Get(string name) => all.TryGetValue(name, out var clip) ? clip : all["Use"];

    static IEnumerable<AnimationClip> Author()
    {
        yield return new AnimationClip("Idle", 3.2f).Loop().Move(Sway, (0, 0, 0, 0), (1.6f, 0, -0.006f, 0));
        yield return Steps("Walk", 0.9f, 0.012f, 0.010f, 1);
        yield return Steps("Run", 0.62f, 0.022f, 0.020f, 3.5f);
        yield return Strokes();

        yield return new AnimationClip("Hold", 1).Loop().At(0, ready);
        yield return new AnimationClip("HoldRope", 1).Loop().At(0, ready.Turn(Left, -12, 10, 0).Turn(LeftLower, -4, 6, 10));
        yield return Reach("Take", 0.467f, -34, 16);
        yield return Reach("Place", 0.467f, -30, 4);
        yield return Reach("Use", 0.8f, -26, 0);
        yield return Reach("Eat", 1.6f, -38, -38);
        yield return Pouring();
        yield return Blow("Chop", 0.7f, -52, 26);
        yield return Blow("Build", 0.5f, -34, 16);
        yield return Blow("Swing", 0.7f, -40, 22);
        yield return Thrust();
        yield return Waving();
        yield return new AnimationClip("Throw", 0.5f)
            .Turn(Right, (0, -34, 12, 0), (0.1f, -48, 14, 0), (0.25f, -20, -10, 0), (0.5f, -10, -4, 0))
            .Turn(RightLower, (0, -10, 0, 0), (0.1f, -14, 0, 0), (0.25f, 34, 0, 0), (0.5f, 10, 0, 0));
        yield return new AnimationClip("Whirl", 0.75f).Loop()
            .Turn(Right, (0, -26, 13, 0), (0.19f, -22, 17, 0), (0.38f, -18, 12, 0), (0.56f, -22, 8, 0))
            .Turn(RightLower, (0, -10, 0, 0), (0.38f, -2, 0, 0));
        yield return new AnimationClip("Pull", 0.8f).Loop()
            .Turn(Right, (0, -20, -10, 0), (0.4f, -6, -6, 0)).Turn(RightLower, (0, 4, 0, 0), (0.4f, -26, 0, 0))
            .Turn(Left, (0, -6, 10, 0), (0.4f, -20, 14, 0)).Turn(LeftLower, (0, -26, 0, 0), (0.4f, 4, 0, 0));
    }

    /// <summary>The hands sway in an eight, twice down for every step to and fro.</summary>
    static AnimationClip Steps(string name, float seconds, float side, float down, float swing)
    {
        var quarter = seconds / 4;
        return new AnimationClip(name, seconds).Loop()
            .Move(Sway, (0, -side, 0, 0), (quarter, 0, -down, 0), (2 * quarter, side, 0, 0), (3 * quarter, 0, -down, 0))
            .Turn(Right, (0, swing, 0, 0), (2 * quarter, -swing, 0, 0))
            .Turn(Left, (0, -swing, 0, 0), (2 * quarter, swing, 0, 0));
    }

    static AnimationClip Strokes() => new AnimationClip("Swim", 1.5f).Loop()
        .Turn(Right, (0, -26, -8, 0), (0.55f, -20, 38, 0), (1, 6, 14, 0)).Turn(RightLower, (0, 20, 0, 0), (0.55f, 12, 0, 0), (1, -20, 0, 0))
        .Turn(Left, (0, -26, 8, 0), (0.55f, -20, -38, 0), (1, 6, -14, 0)).Turn(LeftLower, (0, 20, 0, 0), (0.55f, 12, 0, 0), (1, -20, 0, 0));

    static AnimationClip Reach(string name, float seconds, float arm, float forearm) => new AnimationClip(name, seconds)
        .Turn(Right, (0, -10, 0, 0), (seconds * 0.5f, arm, -12, 0), (seconds, -10, 0, 0))
        .Turn(RightLower, (0, 0, 0, 0), (seconds * 0.5f, forearm, 0, 0), (seconds, 0, 0, 0));

    /// <summary>Up, down with weight, and a little back.</summary>
    static AnimationClip Blow(string name, float seconds, float up, float down) => new AnimationClip(name, seconds)
        .Turn(Right, (0, -16, -4, 0), (seconds * 0.35f, up, 8, 0), (seconds * 0.55f, down * 0.4f, -10, 0), (seconds * 0.65f, down * 0.3f, -10, 0), (seconds, -16, -4, 0))
        .Turn(RightLower, (0, -8, 0, 0), (seconds * 0.35f, up * 0.6f, 0, 0), (seconds * 0.55f, down, 0, 0), (seconds, -8, 0, 0));

    static AnimationClip Thrust() => new AnimationClip("Stab", 0.6f)
        .Turn(Right, (0, -16, -4, 0), (0.18f, 14, 6, 0), (0.3f, -40, -10, 0), (0.6f, -16, -4, 0))
        .Turn(RightLower, (0, -8, 0, 0), (0.18f, -34, 0, 0), (0.3f, 22, 0, 0), (0.6f, -8, 0, 0));

    static AnimationClip Waving() => new AnimationClip("Wave", 1.5f)
        .Turn(Right, (0, 0, 0, 0), (0.3f, -50, 10, 0), (1.2f, -50, 10, 0), (1.5f, 0, 0, 0))
        .Turn(RightLower, (0, 0, 0, 0), (0.3f, -40, 14, 0), (0.55f, -40, -16, 0), (0.8f, -40, 14, 0), (1.05f, -40, -16, 0), (1.5f, 0, 0, 0));

    static AnimationClip Pouring() => new AnimationClip("Pour", 1.2f)
        .Turn(Right, (0, -10, 0, 0), (0.4f, -30, -8, 0), (0.9f, -30, -8, 0), (1.2f, -10, 0, 0))
        .Turn(RightLower, (0, 0, 0, 0), (0.4f, 6, 0, -70), (0.9f, 6, 0, -70), (1.2f, 0, 0, 0));
}
