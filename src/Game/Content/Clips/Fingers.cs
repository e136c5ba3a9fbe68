namespace Quorin;

/// <summary>How fingers stand, for the hands of arms and bodies alike.</summary>
static class Fingers
{
    public static readonly Pose
        RightLoose = Curl("Right", 1, 22, 30, 8), LeftLoose = Curl("Left", -1, 22, 30, 8),
        RightFist = Curl("Right", 1, 82, 92, 42), LeftFist = Curl("Left", -1, 82, 92, 42),
        RightRound = Curl("Right", 1, 42, 50, 26), LeftRound = Curl("Left", -1, 42, 50, 26),
        RightFlat = Curl("Right", 1, 4, 5, 0), LeftFlat = Curl("Left", -1, 4, 5, 0),
        RightTrigger = Curl("Right", 1, 82, 92, 42).Turn("RightIndex", 0, -40, 0).Turn("RightIndexTip", 0, -50, 0);

    static Pose Curl(string side, int way, float knuckles, float joints, float thumb) => new Pose()
        .Turn($"{side}Index", 0, -knuckles * way, 0).Turn($"{side}IndexTip", 0, -joints * way, 0)
        .Turn($"{side}Fingers", 0, -knuckles * way, 0).Turn($"{side}FingersTip", 0, -joints * way, 0)
        .Turn($"{side}Thumb", thumb * 0.7f, -thumb * 1.1f * way, 0).Turn($"{side}ThumbTip", thumb * 0.8f, -thumb * 0.6f * way, 0);
}
