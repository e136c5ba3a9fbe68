namespace Quorin;

/// <summary>A fire on a piece of the raft.</summary>
public partial class FireRaft : Component
{
    public BasePoolingBuilding? building;
    public FireRaftModel currentModel = new();

    public void Init(BasePoolingBuilding piece, FireRaftModel model) => (building, currentModel) = (piece, model);

    public void Die()
    {
        currentModel.hp = currentModel.timerNextStage = 0;
        if (building is not null) SaveLoadManager.Instance.Notify_FireDie(building.id);
        Destroy(Object);
    }
}
