namespace Quorin;

/// <summary>The body of a land animal, and how it moves.</summary>
sealed record BeastLook(Beast Beast, MeshData Near, MeshData Far, AnimationSet Clips)
{
    public static readonly Dictionary<string, BeastLook> All = new()
    {
        ["Boar"] = new(Beast.Boar, BeastModels.Boar, BeastModels.FarBoar, BeastClips.Boar),
        ["Deer"] = new(Beast.Deer, BeastModels.Deer, BeastModels.FarDeer, BeastClips.Deer),
    };

    public Animator AddTo(SceneObject o)
    {
        o.Add(new SkinnedRenderer { Skeleton = Beast.Plan.Grow(o), Mesh = Near, FarMesh = Far });
        return o.Add(new Animator { Animations = Clips });
    }
}
