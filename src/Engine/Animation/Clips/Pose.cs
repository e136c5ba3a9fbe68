namespace Quorin.Engine;

/// <summary>
/// How bones stand, each relative to its rest: angles in degrees and offsets in metres.
/// A bone is a child object, named by its path, or by its name alone if that is unique. Every change makes a new pose.
/// </summary>
public sealed class Pose
{
    readonly Dictionary<string, (Vector3? Turn, Vector3? Move)> bones;

    public Pose() => bones = [];
    Pose(Dictionary<string, (Vector3?, Vector3?)> bones) => this.bones = bones;

    internal IEnumerable<KeyValuePair<string, (Vector3? Turn, Vector3? Move)>> Bones => bones;

    public Pose Turn(string bone, float pitch, float yaw, float roll) => With(bone, (new Vector3(pitch, yaw, roll), Of(bone).Move));
    public Pose Move(string bone, float x, float y, float z) => With(bone, (Of(bone).Turn, new Vector3(x, y, z)));

    (Vector3? Turn, Vector3? Move) Of(string bone) => bones.GetValueOrDefault(bone);
    Pose With(string bone, (Vector3?, Vector3?) stand) => new(new(bones) { [bone] = stand });
}
