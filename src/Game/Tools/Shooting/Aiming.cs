namespace Quorin.Weapons;

static class Aiming
{
    const float Farthest = 1000, Nose = 3;

    /// <summary>From a weapon to whatever lies under the middle of the screen.</summary>
    public static Vector3 AimFrom(this Player player, Vector3 muzzle)
    {
        var cameras = player.cameraControll;
        var ahead = cameras.mainCamera.Object.Forward;
        if (!cameras.DoCameraRaycast(out var hit, Farthest, LayerManager.Instance.bowArrowLayerMask)) return ahead;

        // What is nearer than the muzzle would turn the shot around.
        var way = hit.Point - muzzle;
        var reach = Vector3.Dot(way, ahead);
        if (reach > 0.5f) return Vector3.Normalize(way);
        // A third-person camera looks past the muzzle. The shot still crosses the place: it begins at the shoulder.
        return cameras.IsFPSCamera() || way.Length() < 0.05f ? ahead : Vector3.Normalize(reach < 0 ? -way : way);
    }

    /// <summary>Nobody throws into his own deck, or against a wall in front of his nose.</summary>
    public static bool IsWayFree(this Player player, float farthest)
    {
        var cameras = player.cameraControll;
        var eye = cameras.mainCamera.Object;
        return !Physics.Ray(eye.Position, eye.Forward, cameras.CameraDistance + farthest, LayerManager.Instance.raftLayerMask, out _)
            && (!Physics.Ray(eye.Position, eye.Forward, cameras.CameraDistance + Nose, LayerManager.Instance.disableHookLayerMask, out var hit) || hit.Tag == "Pickable");
    }
}
