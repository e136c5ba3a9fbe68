namespace Quorin.Saves;

public partial class SaveLoadManager
{
    /// <summary>What a running save still has to write, one file a frame.</summary>
    readonly Queue<Action> unwritten = [];

    /// <param name="checkPlayedTime">Refuses a world that has never been played.</param>
    /// <param name="splitToSameFrames">Spreads the files over three frames.</param>
    /// <returns>Whether the game is saved.</returns>
    public bool SaveAll(bool checkPlayedTime, bool splitToSameFrames)
    {
        if (!CanSaveWorldInfo()) return false;
        if (checkPlayedTime && SavingData.timePlayed <= 0) return false;

        if (GameManager.Instance is not { IsIsland: true }) UpdateSaveModel();
        return SaveToFile(splitToSameFrames);
    }

    /// <summary>Blocks saving and sends the raft away before the scene goes.</summary>
    public void OnStartTravelScene()
    {
        FinishSave();
        z_SaveStore.preventSave = true;
        LobbyController.PreventDisconnectTimeout = true;
        SavingData.OnTravelScene();
        Pool.ReturnAll();
    }

    public void OnEndTravelScene()
    {
        LobbyController.PreventDisconnectTimeout = false;
        z_SaveStore.preventSave = false;
    }

    protected override void OnFrame()
    {
        if (unwritten.TryDequeue(out var write)) z_SaveStore.Attempt(write);
        if (GameManager.Instance is not { InGame: true }) return;

        SavingData.timePlayed += Time.Delta;
        if (TutorialManager.Instance is { IsTutor: true }) SavingData.tutorialData!.tutorialStageTimer += Time.Delta;
    }

    /// <summary>Only the host of a world that was loaded here writes it, and never from a match.</summary>
    bool CanSaveWorldInfo()
    {
        if (Player.Instance is null || z_SaveStore.preventSave) return false;
        if (LobbyController.Instance is { WasInRoom: true, WasMasterClient: false } or { WasInPvP: true }) return false;
        if (!Net.HasAuthority || LobbyController.IsPvPRoom) return false;

        return isMySave;
    }

    bool SaveToFile(bool splitToSameFrames)
    {
        GameWorldSaved?.Invoke();
        var slot = CurrentSaveSlot;
        // Whatever an earlier save has not written yet is written by this one.
        unwritten.Clear();
        unwritten.Enqueue(() => SaveBuildingsFile(slot));
        unwritten.Enqueue(() => SavePlayersDatas(slot));
        unwritten.Enqueue(() => SaveMeta(slot));
        return splitToSameFrames ? z_SaveStore.Attempt(unwritten.Dequeue()) : FinishSave();
    }

    bool FinishSave()
    {
        var saved = true;
        while (unwritten.TryDequeue(out var write)) saved &= z_SaveStore.Attempt(write);
        return saved;
    }

    public void SaveBuildingsFile(int slot) => WriteFile(useTempFile: true, Json.Write(SavingData, indented: true), GetSavingWorldPath(slot));

    void SavePlayersDatas(int slot)
    {
        if (SavingPlayerDatas.Count == 0) return;

        foreach (var (key, record) in SavingPlayerDatas)
            if (record is not null) WriteFile(useTempFile: true, Json.Write(record), GetPlayerPath(slot, key));
    }

    void SaveMeta(int slot) => WriteFile(useTempFile: true, Json.Write(GetMetaFromSave(SavingData), indented: true), GetSavingWorldMetaPath(slot));
}
