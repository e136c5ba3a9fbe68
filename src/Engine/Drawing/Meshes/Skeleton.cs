namespace Quorin.Engine;

/// <summary>The bones of a body. Garments on the same skeleton move together.</summary>
public sealed class Skeleton : Component, ICopied
{
    public const int MaxBones = 80;

    Matrix4x4[] toBone = [];
    Matrix4x4[] pose = [];
    int posedInFrame = -1;

    public IReadOnlyList<SceneObject> Bones { get; private set; } = [];

    /// <summary>Takes the bones in the order that meshes count them; how they stand now is how the meshes were modelled.</summary>
    public void Bind(IReadOnlyList<SceneObject> bones)
    {
        if (bones.Count > MaxBones) throw new ArgumentException($"{bones.Count} bones are more than {MaxBones}");

        Bones = bones;
        pose = new Matrix4x4[bones.Count];
        toBone = new Matrix4x4[bones.Count];
        for (var i = 0; i < bones.Count; i++)
        {
            if (!Matrix4x4.Invert(bones[i].WorldMatrix, out var inverse)) inverse = Matrix4x4.Identity;
            toBone[i] = Object.WorldMatrix * inverse;
        }
        posedInFrame = -1;
    }

    /// <summary>For each bone the way from the modelled mesh into the world, as of this frame's drawing.</summary>
    public ReadOnlySpan<Matrix4x4> Pose
    {
        get
        {
            if (posedInFrame != Time.Frame) Refresh();
            return pose;
        }
    }

    /// <summary>Takes up changes made since the pose was last read in this frame.</summary>
    public void Refresh()
    {
        posedInFrame = Time.Frame;
        for (var i = 0; i < pose.Length; i++) pose[i] = toBone[i] * Bones[i].WorldMatrix;
    }

    // The copy is posed already, so its bones cannot tell how the meshes were modelled.
    void ICopied.CopyFrom(Component original, Func<object?, object?> twin)
    {
        var source = (Skeleton)original;
        Bones = [.. source.Bones.Select(bone => (SceneObject)twin(bone)!)];
        toBone = source.toBone;
        pose = new Matrix4x4[toBone.Length];
    }
}
