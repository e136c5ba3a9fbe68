namespace Quorin.Engine;

/// <summary>Where a camera stands and looks, for things that turn towards it.</summary>
public readonly record struct CameraView(Vector3 Eye, Vector3 Right, Vector3 Up, Vector3 Forward)
{
    public static CameraView Of(Camera camera) =>
        new(camera.Object.Position, camera.Object.Right, camera.Object.Up, camera.Object.Forward);
}
