namespace Quorin.Weapons;

static class Aiming
{
    const float Farthest = 1000, Nose = 3;

    /// <summary>From a weapon to whatever lies under the middle of the screen. What is nearer than the muzzle is shot at from the eyes.</summary>
    public static (Vector3 From, Vector3 Way) AimFrom(this Player player, Vector3 muzzle)
    {
        var cameras = player.cameraControll;
        var ahead = cameras.mainCamera.Object.Forward;
        muzzle = player.InLineWithView(muzzle);
        if (!cameras.DoCameraRaycast(out var hit, Farthest, LayerManager.Instance.bowArrowLayerMask)) return (muzzle, ahead);

        var from = Vector3.Dot(hit.Point - muzzle, ahead) > 0.5f ? muzzle : player.rotateX.Position;
        return (from, Vector3.Normalize(hit.Point - from));
    }

    /// <summary>Where a throw starts. Whoever aims above something, for the arc, would else miss it by as much as a camera over his shoulder is beside his hand.</summary>
    public static Vector3 InLineWithView(this Player player, Vector3 hand)
    {
        var cameras = player.cameraControll;
        var right = cameras.mainCamera.Object.Right;
        return cameras.IsFPSCamera() ? hand : hand + right * Vector3.Dot(cameras.Gaze.From - hand, right);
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
