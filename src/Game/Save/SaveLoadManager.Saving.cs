namespace Quorin.Saves;

public partial class SaveLoadManager
{
    /// <summary>The save that is being written beside the game.</summary>
    Task writing = Task.CompletedTask;

    /// <param name="checkPlayedTime">Refuses a world that has never been played.</param>
    /// <param name="splitToSameFrames">Lets play go on while the files are written.</param>
    /// <returns>Whether the game is saved.</returns>
    public bool SaveAll(bool checkPlayedTime, bool splitToSameFrames)
    {
        if (!CanSaveWorldInfo()) return false;
        if (checkPlayedTime && SavingData.timePlayed <= 0) return false;

        if (!IsOnIsland) UpdateSaveModel();
        return SaveToFile(splitToSameFrames);
    }

    /// <summary>Begins a game in the current slot. Nothing of an earlier one stays there, nor what its guests carried.</summary>
    public bool SaveNewGame()
    {
        if (!CanSaveWorldInfo()) return false;

        z_SaveStore.Attempt(() => DeleteSaveSlot(CurrentSaveSlot));
        return SaveAll(checkPlayedTime: false, splitToSameFrames: false);
    }

    /// <summary>Writes the world alone.</summary>
    public void SaveBuildingsFile(int slot)
    {
        FinishSave();
        TryWrite(GetSavingWorldPath(slot), SavingData, indented: true);
    }

    /// <summary>Blocks saving and sends the raft away before the scene goes.</summary>
    public void OnStartTravelScene()
    {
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
        if (GameManager.Instance is not { InGame: true }) return;

        SavingData.timePlayed += Time.Delta;
        if (TutorialManager.Instance is { IsTutor: true }) SavingData.tutorialData!.tutorialStageTimer += Time.Delta;
    }

    protected override void OnQuit() => FinishSave();
    protected override void OnDestroyed() => FinishSave();

    /// <summary>Only the host of a world that was loaded here writes it, and never from a match.</summary>
    public bool CanSaveWorldInfo()
    {
        if (Player.Instance is null || z_SaveStore.preventSave) return false;
        if (LobbyController.Instance is { WasInRoom: true, WasMasterClient: false } or { WasInPvP: true }) return false;
        if (!Net.HasAuthority || !RoomRules.Current.KeepsWorld) return false;

        return isMySave;
    }

    bool SaveToFile(bool splitToSameFrames)
    {
        GameWorldSaved?.Invoke();
        RefreshLocalPlayer();
        var (slot, world, players, meta) = (CurrentSaveSlot, Snapshot.Of(SavingData), CopyPlayers(), GetMetaFromSave(SavingData));

        // In a menu nobody feels the wait, and the player is told how it went.
        if (splitToSameFrames && GameManager.Instance is { InGame: true })
        {
            writing = writing.ContinueWith(_ => WriteSlot(slot, world, players, meta), TaskScheduler.Default);
            return true;
        }
        FinishSave();
        return WriteSlot(slot, world, players, meta);
    }

    /// <summary>Slots must not change while one is being written.</summary>
    void FinishSave() => writing.Wait();

    /// <summary>Things move between chests and bags. A game killed while it saves must not find them in both, or in neither, so all files change in one moment.</summary>
    bool WriteSlot(int slot, SavingData world, Dictionary<string, BSIPlayerData> players, SavingMetaData meta)
    {
        List<Action> replacements = [];
        var saved = Prepare(GetSavingWorldPath(slot), world, indented: true);
        foreach (var (key, record) in players) saved &= Prepare(GetPlayerPath(slot, key), record);
        saved &= Prepare(GetSavingWorldMetaPath(slot), meta, indented: true);
        foreach (var replace in replacements) saved &= z_SaveStore.Attempt(replace);
        return saved;

        bool Prepare(string file, object record, bool indented = false) =>
            z_SaveStore.Attempt(() => replacements.Add(Storage.Files.Prepare(Tagged(file), Json.Write(record, indented))));
    }

    /// <summary>A file that cannot be written must stop neither the others nor the game.</summary>
    bool TryWrite(string file, object record, bool indented = false) =>
        z_SaveStore.Attempt(() => WriteFile(useTempFile: true, Json.Write(record, indented), file));

    /// <summary>Keys without a record are left out, so that the damaged file behind such a key stays.</summary>
    Dictionary<string, BSIPlayerData> CopyPlayers() => SavingPlayerDatas
        .Where(player => player.Value is not null)
        .ToDictionary(player => player.Key, player => Snapshot.Of(player.Value!));
}
