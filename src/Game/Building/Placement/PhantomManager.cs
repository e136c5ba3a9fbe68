namespace Quorin;

/// <summary>The placement ghosts, one for each kind that was ever to be built.</summary>
public class PhantomManager : SimpleSingleton<PhantomManager>
{
    /// <summary>How a floor lies in the sea.</summary>
    public static readonly Vector3 defaultFloorRotation = new(0, 25, 0);

    public static readonly Vector3 rotate95Angle = new(0, 90, 0);
    public static readonly Vector3 rotate45Angle = new(0, 45, 0);
    public static readonly Vector3 rotate180Angle = new(0, 180, 0);

    public readonly Dictionary<BuildItemId, PhantomScript> phantoms = [];
    public Colour canBuildColor = PhantomTemplates.Free;
    public Colour cantBuildColor = new(1, 0.35f, 0.28f, 0.6f);
    /// <summary>The last piece that the local player has put up.</summary>
    public SceneObject? JustBuilt { get; set; }

    public RotateBuildingData[] rotateBuildingDatas = [];

    /// <summary>Where ghosts wait.</summary>
    public SceneObject? phantomContainer;

    /// <summary>Null for no kind.</summary>
    public PhantomScript? GhostOf(BuildItemId kind)
    {
        if (kind == BuildItemId.None) return null;

        return phantoms.TryGetValue(kind, out var phantom) ? phantom : phantoms[kind] = PhantomTemplates.Build(phantomContainer ?? Object, BuildingDesigns.Of(kind));
    }

    public RotateBuildingType GetRotateBehavior(BuildItemId findBuildId) =>
        rotateBuildingDatas.FirstOrDefault(row => row.buildId == findBuildId)?.rotateBuildingType ?? RotateBuildingType.None;

    public void Park(PhantomScript phantom)
    {
        phantom.Object.SetParent(phantomContainer);
        phantom.Object.LocalPosition = Vector3.Zero;
        phantom.ToggleRenderers(false);
        phantom.Deactivate();
    }
}
