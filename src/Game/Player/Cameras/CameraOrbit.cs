namespace Quorin;

/// <summary>Turns a pivot slowly, so that the camera attached to it circles a place.</summary>
public sealed class CameraOrbit : Component
{
    const float Height = 2;

    public bool IgnorePlayerSpawn;

    /// <summary>Degrees a frame.</summary>
    public float speed = 0.1f;
    public Vector3 dir = Vector3.UnitY;

    PlayerSpawner? spawner;

    public void OnPlayerSpawn(Player player)
    {
        if (IgnorePlayerSpawn) return;

        Object.Position = Player.Instance.fpsController.Object.Position with { Y = Height };
        dir = Vector3.UnitY;
    }

    protected override void OnEnabled()
    {
        if (Player.HasInstance)
        {
            OnPlayerSpawn(Player.Instance);
            return;
        }
        spawner = PlayerSpawner.Instance;
        if (spawner is not null) spawner.OnPlayerSpawn += OnPlayerSpawn;
    }

    protected override void OnDisabled()
    {
        if (spawner is not null) spawner.OnPlayerSpawn -= OnPlayerSpawn;
        spawner = null;
    }

    protected override void OnFrame() => Object.LocalRotation *= Quaternion.CreateFromAxisAngle(Vector3.Normalize(dir), float.DegreesToRadians(speed));
}
