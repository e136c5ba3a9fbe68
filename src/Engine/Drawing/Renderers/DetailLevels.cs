namespace Quorin.Engine;

/// <summary>Shows finer or coarser parts of a model by their distance: children whose names end in "_LOD1" and "_LOD2" replace the rest.</summary>
public sealed class DetailLevels : Component
{
    /// <summary>Where the second and the third level begin, and where nothing is drawn any more.</summary>
    public float[] Distances { get; init; } = [18, 45, float.PositiveInfinity];

    protected internal override void OnCreated()
    {
        var renderers = Object.AllInChildren<Renderer>(inactive: true);
        var coarsest = renderers.Count == 0 ? 0 : renderers.Max(LevelOf);
        foreach (var renderer in renderers)
        {
            var level = LevelOf(renderer);
            var until = level == coarsest ? Distances[^1] : Distances[level];
            renderer.Distances = (level == 0 ? 0 : Distances[level - 1], until);
        }
    }

    static int LevelOf(Renderer renderer) =>
        renderer.Object.Name.EndsWith("_LOD1") ? 1 : renderer.Object.Name.EndsWith("_LOD2") ? 2 : 0;
}
