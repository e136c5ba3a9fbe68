namespace Quorin;

/// <summary>How a player's whole body moves. Turns are relative to standing with hanging arms.</summary>
public static class BodyClips
{
    static readonly Dictionary<string, AnimationClip> all = Moves().Concat(HandMotions.Gestures.Select(BodyReach.Clip)).ToDictionary(static clip => clip.Name);

    public static AnimationClip Get(string name) => all[name];

    static IEnumerable<AnimationClip> Moves()
    {
        yield return Idle();
        yield return Steps("Walk", 0.9f, ahead: 26, aside: 0, lean: 3);
        yield return Steps("WalkBack", 0.9f, ahead: -20, aside: 0, lean: -3);
        yield return Steps("WalkRight", 0.9f, ahead: 4, aside: 14, lean: 2);
        yield return Steps("WalkLeft", 0.9f, ahead: 4, aside: -14, lean: 2);
        yield return Steps("Run", 0.62f, ahead: 44, aside: 0, lean: 13);
        yield return new AnimationClip("Jump", 0.6f).Loosen()
            .Turn("RightLeg", (0, -10, 0, 0), (0.2f, -52, 0, 0)).Turn("RightShin", (0, 30, 0, 0), (0.2f, 70, 0, 0)).Turn("RightFoot", (0, 30, 0, 0))
            .Turn("LeftLeg", (0, 0, 0, 0), (0.2f, 14, 0, 0)).Turn("LeftShin", (0, 10, 0, 0), (0.2f, 34, 0, 0)).Turn("LeftFoot", (0, 30, 0, 0))
            .Turn("RightArm", (0, 20, 0, 14), (0.2f, -34, 0, 42)).Turn("LeftArm", (0, 20, 0, -14), (0.2f, -50, 0, -36)).Turn("Chest", (0, 8, 0, 0));
        yield return Swim();
        yield return ClimbOut();
        yield return Sit();
        yield return new AnimationClip("Lie", 4).Loop().Loosen().Turn("Hips", (0, -90, 0, 0)).Move("Hips", (0, 0, -0.82f, 0.05f)).Turn("Chest", (0, 0, 0, 0), (2, 2.5f, 0, 0))
            .Turn("RightArm", (0, -14, 0, 12)).Turn("RightForearm", (0, -14, 0, 0)).Turn("LeftArm", (0, 0, 0, -16)).Turn("RightLeg", (0, -4, 0, 5)).Turn("LeftLeg", (0, -22, 0, -8)).Turn("LeftShin", (0, 40, 0, 0));
        // Knees first, then to the side.
        yield return new AnimationClip("Die", 1.4f).Loosen()
            .Turn("Hips", (0, 0, 0, 0), (0.45f, 14, 10, 6), (1, 52, 30, 40), (1.2f, 74, 34, 50), (1.4f, 72, 34, 50)).Move("Hips", (0, 0, 0, 0), (0.45f, 0, -0.42f, 0.04f), (0.75f, 0.04f, -0.5f, 0.1f), (1.1f, 0.1f, -0.8f, 0.2f), (1.4f, 0.1f, -0.78f, 0.2f))
            .Turn("RightLeg", (0, 0, 0, 0), (0.45f, -40, 0, 4), (1.2f, -24, 0, 6)).Turn("LeftLeg", (0, 0, 0, 0), (0.45f, -20, 0, -4), (1.2f, -4, 0, -6))
            .Turn("RightShin", (0, 0, 0, 0), (0.45f, 105, 0, 0), (1.2f, 60, 0, 0)).Turn("LeftShin", (0, 0, 0, 0), (0.45f, 95, 0, 0), (1.2f, 34, 0, 0))
            .Turn("Head", (0, 0, 0, 0), (0.3f, -16, 0, 0), (0.9f, 24, 0, 10)).Turn("Chest", (0, 0, 0, 0), (0.45f, 18, 0, 0), (1.2f, 6, 0, 0))
            .Turn("RightArm", (0, 0, 0, 8), (0.3f, -40, 0, 40), (1.1f, -70, 0, 30)).Turn("LeftArm", (0, 0, 0, -8), (0.3f, -30, 0, -40), (1.1f, -20, 0, -20));
    }

    /// <param name="ahead">How far the legs swing, in degrees; below 0 for steps backwards.</param>
    static AnimationClip Steps(string name, float seconds, float ahead, float aside, float lean)
    {
        var reach = MathF.Max(MathF.Abs(ahead), MathF.Abs(aside));
        var clip = new AnimationClip(name, seconds).Loop().Loosen()
            .Turn("Hips", (0, 0, 0, 0)).Move("Hips", (0, 0, -0.0008f * reach, 0), (seconds / 4, 0, 0.0004f * reach, 0), (seconds / 2, 0, -0.0008f * reach, 0), (seconds * 0.75f, 0, 0.0004f * reach, 0))
            .Turn("Chest", (0, lean, -ahead * 0.25f, 0), (seconds / 2, lean, ahead * 0.25f, 0)).Turn("Head", (0, -lean * 0.7f, ahead * 0.2f, 0), (seconds / 2, -lean * 0.7f, -ahead * 0.2f, 0));
        foreach (var (side, way, start) in (ReadOnlySpan<(string, int, float)>)[("Right", 1, 0), ("Left", -1, 0.5f)])
        {
            clip.Turn($"{side}Leg", At(0, -ahead, aside), At(0.5f, ahead * 0.9f, -aside), At(0.75f, -ahead * 0.35f, 0));
            clip.Turn($"{side}Shin", At(0, reach * 0.15f), At(0.15f, reach * 0.4f), At(0.45f, reach * 0.35f), At(0.7f, reach * 1.9f), At(0.92f, reach * 0.3f));
            clip.Turn($"{side}Foot", At(0, -reach * 0.3f), At(0.12f, 0), At(0.5f, reach * 0.7f), At(0.75f, 4));
            clip.Turn($"{side}Arm", At(0, ahead * 0.85f, 7 * way), At(0.5f, -ahead * 0.85f, 7 * way));
            clip.Turn($"{side}Forearm", At(0, -8 - reach * 0.5f), At(0.5f, -14 - reach * 1.3f));

            (float, float, float, float) At(float share, float pitch, float roll = 0) => ((share + start) % 1 * seconds, pitch, 0, roll);
        }
        return clip;
    }

    /// <summary>Arms reach, part and close while the legs kick, with the face above the water.</summary>
    static AnimationClip Swim()
    {
        var clip = new AnimationClip("Swim", 1.6f).Loop().Loosen().Turn("Hips", (0, 66, 0, 0), (0.8f, 58, 0, 0)).Move("Hips", (0, 0, 0.18f, -0.2f), (0.8f, 0, 0.22f, -0.2f)).Turn("Chest", (0, -6, 0, 0), (0.8f, -14, 0, 0)).Turn("Head", (0, -44, 0, 0));
        foreach (var (side, way) in (ReadOnlySpan<(string, int)>)[("Right", 1), ("Left", -1)])
            clip.Turn($"{side}Arm", (0, -120, 0, 8 * way), (0.35f, -172, 0, 6 * way), (0.85f, -150, 0, 74 * way), (1.25f, -70, 0, 34 * way)).Turn($"{side}Forearm", (0, -70, 0, 0), (0.35f, -4, 0, 0), (0.85f, -14, 0, 0), (1.25f, -95, 0, 0))
                .Turn($"{side}Leg", (0, 8, 0, 4 * way), (0.7f, 2, 0, 6 * way), (1.1f, -42, 0, 30 * way), (1.4f, -4, 0, 26 * way)).Turn($"{side}Shin", (0, 4, 0, 0), (0.7f, 8, 0, 0), (1.1f, 96, 0, 0), (1.4f, 20, 0, 0)).Turn($"{side}Foot", (0, 40, 0, 0));
        return clip;
    }

    static AnimationClip ClimbOut()
    {
        var clip = new AnimationClip("ClimbOut", 1).Loosen().Turn("Hips", (0, 12, 0, 0), (0.5f, 34, 0, 0), (1, 0, 0, 0)).Move("Hips", (0, 0, -0.5f, -0.2f), (0.5f, 0, -0.3f, -0.05f), (1, 0, 0, 0)).Turn("Head", (0, -24, 0, 0), (0.5f, -30, 0, 0), (1, 0, 0, 0));
        foreach (var (side, way) in (ReadOnlySpan<(string, int)>)[("Right", 1), ("Left", -1)])
            clip.Turn($"{side}Arm", (0, -140, 0, 10 * way), (0.25f, -96, 0, 14 * way), (0.7f, -30, 0, 12 * way), (1, 0, 0, 7 * way)).Turn($"{side}Forearm", (0, -10, 0, 0), (0.3f, -74, 0, 0), (0.7f, -6, 0, 0), (1, -8, 0, 0));
        return clip.Turn("RightLeg", (0, 0, 0, 0), (0.55f, -96, 0, 12), (1, 0, 0, 0)).Turn("RightShin", (0, 8, 0, 0), (0.55f, 104, 0, 0), (1, 0, 0, 0))
            .Turn("LeftLeg", (0, 10, 0, 0), (0.6f, 4, 0, 0), (1, 0, 0, 0)).Turn("LeftShin", (0, 20, 0, 0), (0.8f, 50, 0, 0), (1, 0, 0, 0));
    }

    static AnimationClip Sit()
    {
        var clip = new AnimationClip("Sit", 3.2f).Loop().Loosen().Move("Hips", (0, 0, -0.42f, 0)).Turn("Hips", (0, 0, 0, 0)).Turn("Chest", (0, 3, 0, 0), (1.6f, 5, 0, 0));
        foreach (var (side, way) in (ReadOnlySpan<(string, int)>)[("Right", 1), ("Left", -1)])
            clip.Turn($"{side}Leg", (0, -86, 8 * way, 0)).Turn($"{side}Shin", (0, 84, 0, 0)).Turn($"{side}Foot", (0, 0, 0, 0)).Turn($"{side}Arm", (0, -34, 0, 8 * way)).Turn($"{side}Forearm", (0, -40, -16 * way, 0));
        return clip;
    }

    /// <summary>The weight is on the right leg; the left one rests, its foot a little ahead and turned out.</summary>
    static AnimationClip Idle() => new AnimationClip("Idle", 6.4f).Loop().Loosen()
        .Turn("Hips", (0, 0, 5, 3), (3.2f, 0, 4, 2)).Move("Hips", (0, 0.025f, -0.008f, 0), (3.2f, 0.018f, -0.008f, 0))
        .Turn("Chest", (0, 0, -6, -5), (1.6f, 2, -6, -4), (3.2f, 0, -4, -4), (4.8f, 2, -5, -4))
        .Turn("Head", (0, 0, 2, 2), (1.8f, 1, 9, 1), (3.6f, 0, 7, 1), (4.4f, 0, -8, 3))
        .Turn("RightLeg", (0, 0, -3, -3), (3.2f, 0, -2, -2)).Turn("RightShin", (0, 1, 0, 0)).Turn("RightFoot", (0, -1, 8, 0))
        .Turn("LeftLeg", (0, -13, -14, -7)).Turn("LeftShin", (0, 17, 0, 0)).Turn("LeftFoot", (0, -4, -6, 4))
        .Turn("RightArm", (0, 4, 0, 11), (1.6f, 4, 0, 12), (3.2f, 3, 0, 10), (4.8f, 4, 0, 12)).Turn("RightForearm", (0, -16, 0, 0))
        .Turn("LeftArm", (0, -3, 0, -7), (1.6f, -3, 0, -9), (3.2f, -2, 0, -7), (4.8f, -3, 0, -9)).Turn("LeftForearm", (0, -24, 8, 0));

    static AnimationClip Loosen(this AnimationClip clip) => clip.At(0, Fingers.RightLoose).At(0, Fingers.LeftLoose);
}
