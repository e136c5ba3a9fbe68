namespace Quorin;

/// <summary>The placement ghosts, one for each kind that can be built.</summary>
public partial class PhantomManager : SimpleSingleton<PhantomManager>
{
    /// <summary>How a floor lies in the sea.</summary>
    public static readonly Vector3 defaultFloorRotation = new(0, 25, 0);

    public readonly Dictionary<BuildItemId, PhantomScript> phantoms = [];
}
