namespace Quorin.Saves;

/// <summary>Owns the slot that is being played.</summary>
public partial class SaveLoadManager : SimpleSingleton<SaveLoadManager>
{
    public SavingData SavingData { get; set; } = new();
}
