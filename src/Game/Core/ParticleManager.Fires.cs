namespace Quorin;

public partial class ParticleManager
{
    /// <summary>Lights a fire again as it burned when the world was saved.</summary>
    public FireRaft SpawnLoadedFire(BasePoolingBuilding building, FireRaftModel model)
    {
        var fire = new SceneObject("Fire", building.Object).Add<FireRaft>();
        (fire.building, fire.currentModel) = (building, model);
        return fire;
    }
}
