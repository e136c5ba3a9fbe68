namespace Quorin;

/// <summary>Knows the creatures that hunt.</summary>
public partial class EnemyManager : SimpleSingleton<EnemyManager>
{
    readonly List<Shark> sharks = [];

    /// <summary>Brings a shark when there is none.</summary>
    public void ResurrectShark() { }

    public void ForEachSharkDo(Action<Shark> action) => sharks.ForEach(action);
}
