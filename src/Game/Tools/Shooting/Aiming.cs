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
        return Vector3.Dot(way, ahead) > 0.5f ? Vector3.Normalize(way) : ahead;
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
