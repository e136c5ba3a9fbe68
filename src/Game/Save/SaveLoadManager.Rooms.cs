namespace Quorin.Saves;

// A guest plays in the host's world.
public partial class SaveLoadManager
{
    public string GetWorldSaveData() => Json.Write(SavingData);
}
