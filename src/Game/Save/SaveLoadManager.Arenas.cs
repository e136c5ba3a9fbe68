namespace Quorin.Saves;

// Arenas are made from worlds, and played like the world of a host.
public partial class SaveLoadManager
{
    /// <summary>Turns the loaded world, with all that stands on it for a match, into the layout of an arena.</summary>
    public void SaveArena(int index, PvPMode mode)
    {
        UpdateSaveModel();
        var arena = Receive<PvPSavingData>(Json.Write(SavingData));
        arena.SavePvPData();
        PvPArenas.Instance.SaveArena(index, mode, arena);
    }

    public void LoadArena(int index, PvPMode mode, bool matchIsRunning)
    {
        if (PvPArenas.Instance.LoadArena(index, mode) is not { } arena) return;

        OnResponseWorldSaveData(Json.Write(arena));
        BaseUIManager.Instance.PvPSpawnObjectMenu.Load(arena, matchIsRunning);
    }
}
