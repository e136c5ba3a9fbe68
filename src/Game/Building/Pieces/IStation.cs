namespace Quorin;

/// <summary>Keeps its state in a save record of its piece.</summary>
public interface IStation<in TRecord>
{
    SceneObject? BuildBlocker => null;

    void Load(TRecord record);
    void Save(TRecord record);
}
