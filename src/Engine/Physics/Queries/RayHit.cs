namespace Quorin.Engine;

/// <summary>Where a ray or a cast shape met a collider.</summary>
public readonly record struct RayHit(Collider Collider, float Distance, Vector3 Point, Vector3 Normal, Vector2 TextureCoordinate)
{
    public SceneObject Object => Collider.Object;
    public string Tag => Collider.Object.Tag;
}
