namespace Quorin;

/// <summary>The ghost of a piece that is about to be placed. It knows where its kind can stand.</summary>
public abstract partial class PhantomScript : Component
{
    public abstract bool CanBuildCeil(Vector3 pos, Quaternion rotation);
    public abstract bool CanBuildLadder(Vector3 pos);
}
