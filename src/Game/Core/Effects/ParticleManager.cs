namespace Quorin;

/// <summary>Shows effects.</summary>
public partial class ParticleManager : SimpleSingleton<ParticleManager>
{
    public void SpawnBlood(Vector3 point, Vector3 normal) { }
}
