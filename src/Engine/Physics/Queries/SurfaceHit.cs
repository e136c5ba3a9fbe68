namespace Quorin.Engine;

readonly record struct SurfaceHit(float Distance, Vector3 Point, Vector3 Normal, Vector2 TextureCoordinate = default);
