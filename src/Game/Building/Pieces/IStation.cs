namespace Quorin;

/// <summary>Keeps its state in a save record of its piece.</summary>
public interface IStation<in TRecord>
{
    SceneObject? BuildBlocker => null;

    /// <summary>Empty, as newly built: its object may have served before.</summary>
    void Reset();

    /// <summary>A player has just placed it.</summary>
    void OnBuilt() { }

    void Load(TRecord record);
    void Save(TRecord record);
}
