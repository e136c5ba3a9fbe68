namespace Quorin;

/// <summary>How a player's whole body moves. Turns are relative to standing with hanging arms.</summary>
public static class BodyClips
{
    static readonly Dictionary<string, AnimationClip> all = Author().ToDictionary(clip => clip.Name);

    public static AnimationClip Get(string name) => all.TryGetValue(name, out var clip) ? clip : all["Use"];

    static IEnumerable<AnimationClip> Author()
    {
        yield return new AnimationClip("Idle", 3.2f).Loop().Turn("Spine", (0, 0, 0, 0), (1.6f, 1.5f, 0, 0)).Turn("RightArm", (0, 0, 0, 4)).Turn("LeftArm", (0, 0, 0, -4));
        yield return Steps("Walk", 0.9f, 26);
        yield return Steps("Run", 0.62f, 44);
        yield return new AnimationClip("Swim", 1.5f).Loop().Turn("Hips", (0, 55, 0, 0)).Turn("Head", (0, -45, 0, 0))
            .Turn("RightArm", (0, -150, 0, 0), (0.55f, -110, 0, 70), (1, -40, 0, 20)).Turn("LeftArm", (0, -150, 0, 0), (0.55f, -110, 0, -70), (1, -40, 0, -20))
            .Turn("RightLeg", (0, 16, 0, 0), (0.75f, -16, 0, 0)).Turn("LeftLeg", (0, -16, 0, 0), (0.75f, 16, 0, 0));
        yield return new AnimationClip("Jump", 0.5f).Turn("RightLeg", (0, 0, 0, 0), (0.2f, -45, 0, 0)).Turn("RightShin", (0, 0, 0, 0), (0.2f, 60, 0, 0))
            .Turn("LeftLeg", (0, 0, 0, 0), (0.2f, 12, 0, 0)).Turn("RightArm", (0, 0, 0, 0), (0.2f, -30, 0, 30)).Turn("LeftArm", (0, 0, 0, 0), (0.2f, -30, 0, -30));
        yield return new AnimationClip("Sit", 1).Loop().Turn("RightLeg", (0, -88, 0, 0)).Turn("LeftLeg", (0, -88, 0, 0))
            .Turn("RightShin", (0, 86, 0, 0)).Turn("LeftShin", (0, 86, 0, 0)).Move("Hips", (0, 0, -0.42f, 0));
        yield return new AnimationClip("Lie", 1).Loop().Turn("Hips", (0, -88, 0, 0)).Move("Hips", (0, 0, -0.78f, 0));
        yield return new AnimationClip("Die", 1.2f).Turn("Hips", (0, 0, 0, 0), (0.9f, -86, 0, 0), (1.2f, -88, 0, 0)).Move("Hips", (0, 0, 0, 0), (0.9f, 0, -0.78f, 0));
        yield return new AnimationClip("Hold", 1).Loop().Turn("RightArm", (0, -35, 0, 0)).Turn("RightForearm", (0, -50, 0, 0));
        yield return new AnimationClip("HoldRope", 1).Loop().Turn("RightArm", (0, -35, 0, 0)).Turn("RightForearm", (0, -50, 0, 0)).Turn("LeftForearm", (0, -70, 0, 0));
        foreach (var (name, seconds) in ((string, float)[])[("Take", 1.833f), ("Place", 1.683f), ("Use", 0.8f), ("Eat", 1.6f), ("Pour", 1.2f), ("Wave", 1.5f)])
            yield return Raise(name, seconds, name is "Eat" ? -110 : name is "Wave" ? 30 : 0);
        foreach (var (name, seconds) in ((string, float)[])[("Chop", 0.7f), ("Build", 0.5f), ("Swing", 0.7f), ("Stab", 0.6f), ("Throw", 0.5f)])
            yield return new AnimationClip(name, seconds).Turn("RightArm", (0, -40, 0, 0), (seconds * 0.35f, -160, 0, 0), (seconds * 0.55f, -30, 0, 0), (seconds, -40, 0, 0));
        yield return new AnimationClip("Whirl", 0.75f).Loop().Turn("RightArm", (0, -170, 0, 0), (0.37f, -140, 0, 25));
        yield return new AnimationClip("Pull", 0.8f).Loop().Turn("RightArm", (0, -80, 0, 0), (0.4f, -30, 0, 0)).Turn("LeftArm", (0, -30, 0, 0), (0.4f, -80, 0, 0));
    }

    static AnimationClip Steps(string name, float seconds, float reach) => new AnimationClip(name, seconds).Loop()
        .Turn("RightLeg", (0, -reach, 0, 0), (seconds / 2, reach, 0, 0)).Turn("LeftLeg", (0, reach, 0, 0), (seconds / 2, -reach, 0, 0))
        .Turn("RightShin", (0, 5, 0, 0), (seconds * 0.75f, reach, 0, 0)).Turn("LeftShin", (seconds * 0.25f, reach, 0, 0), (seconds * 0.5f, 5, 0, 0))
        .Turn("RightArm", (0, reach * 0.7f, 0, 4), (seconds / 2, -reach * 0.7f, 0, 4)).Turn("LeftArm", (0, -reach * 0.7f, 0, -4), (seconds / 2, reach * 0.7f, 0, -4));

    static AnimationClip Raise(string name, float seconds, float forearm) => new AnimationClip(name, seconds)
        .Turn("RightArm", (0, 0, 0, 0), (seconds * 0.4f, name is "Wave" ? -160 : -70, 0, 0), (seconds * 0.7f, name is "Wave" ? -160 : -70, 0, 0), (seconds, 0, 0, 0))
        .Turn("RightForearm", (0, 0, 0, 0), (seconds * 0.4f, forearm, 0, 0), (seconds * 0.7f, forearm, 0, 0), (seconds, 0, 0, 0));
}
