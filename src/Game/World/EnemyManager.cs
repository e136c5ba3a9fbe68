namespace Quorin;

/// <summary>Knows the creatures that hunt.</summary>
public partial class EnemyManager : SimpleSingleton<EnemyManager>
{
    readonly List<Shark> sharks = [];

    /// <summary>Brings a shark when there is none.</summary>
    public void ResurrectShark() { }

    public void ForEachSharkDo(Action<Shark> action) => sharks.ForEach(action);

    public bool IsActiveAnyEnemyType(EnemyType type) => type == EnemyType.Shark && sharks.Exists(shark => shark.Object.ActiveInScene);

    /// <summary>The bite points of a tile that goes.</summary>
    public void Notify_DestroyFloor(SharkAttackPoint[] sharkAttackPoints) { }
}
