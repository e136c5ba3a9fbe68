namespace Quorin.Engine;

/// <summary>What a clip does to one bone.</summary>
sealed class BoneTrack(string bone)
{
    public string Bone { get; } = bone;
    public KeyFrames Move { get; } = new();
    public KeyFrames Turn { get; } = new();
    public KeyFrames Scale { get; } = new();
}
