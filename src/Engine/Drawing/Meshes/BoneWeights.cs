namespace Quorin.Engine;

/// <summary>The bones that move one vertex, by their index, and how strongly, out of 255.</summary>
public readonly record struct BoneWeights(byte A, byte B, byte C, byte D, byte WeightA, byte WeightB, byte WeightC, byte WeightD)
{
    public static BoneWeights One(int bone) => new((byte)bone, 0, 0, 0, 255, 0, 0, 0);

    public static BoneWeights Two(int bone, int other, float shareOfOther)
    {
        var share = Rgba.Byte(shareOfOther);
        return new((byte)bone, (byte)other, 0, 0, (byte)(255 - share), share, 0, 0);
    }
}
