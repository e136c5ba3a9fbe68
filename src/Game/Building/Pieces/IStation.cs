namespace Quorin;

/// <summary>Keeps its state in a save record of its piece.</summary>
public interface IStation<in TRecord>
{
    SceneObject? BuildBlocker => null;

    /// <summary>Empty, as newly built: its object may have served before.</summary>
    void Reset();

    /// <summary>A player has just placed it.</summary>
    void OnBuilt() { }

    /// <summary>News from the same station on another player's machine.</summary>
    void RPC_Update(object[] data) => Log.Warning($"Warning.{this} not implemented method RPC_Update");

    void Load(TRecord record);
    void Save(TRecord record);
}
