namespace Quorin;

public partial class ParticleManager
{
    public void SpawnBuildingEffect(Vector3 spawnPoint, Quaternion rotation, ParticleDestructionView? particleDestructionView) =>
        Pool.Take("buildEffect", spawnPoint, rotation);
}
