namespace Quorin.Saves;

// Before there were slots, each way to play had one file with its world and its player.
public partial class SaveLoadManager
{
    const string OldSurvivalFile = "Saves/Survival/Saves41815162342.json", OldCreativeFile = "Saves/Creative/Saves41815162342.json";
    const string MovedOnce = "MigrateFromOldSaves_ONCE", TutorialStage = "TutorStage", TutorialStageTimer = "TutorialStageTimer";

    /// <summary>Lies beside an old file whose world has its slot, in case the preferences are lost.</summary>
    const string MovedEnding = ".moved";

    /// <summary>Gives old worlds a slot, each once. The old files stay. Where that fails, the next start tries again.</summary>
    public void MigrateFromOldSaves()
    {
        if (PrefsStore.HasKey(MovedOnce)) return;

        if (MoveOldSave(OldSurvivalFile, isCreative: false) & MoveOldSave(OldCreativeFile, isCreative: true)) PrefsStore.SetBool(MovedOnce, true);
    }

    /// <returns>Whether nothing is left to move.</returns>
    bool MoveOldSave(string file, bool isCreative)
    {
        if (!z_SaveStore.Exists(file) || z_SaveStore.Exists(file + MovedEnding)) return true;

        var slot = Enumerable.Range(0, SelectSlotWindow.TOTAL_SAVE_SLOTS).FirstOrDefault(static slot => !Storage.Files.FolderExists(GetSlotFolder(slot)), -1);
        if (slot >= 0) return z_SaveStore.Attempt(() => RenameSavingData(slot, file, isCreative));

        Log.Warning($"There is no free slot for \"{file}\"");
        return false;
    }

    /// <summary>Player, world and the mark that they have been moved change the disk in one moment.</summary>
    public void RenameSavingData(int indexSlot, string saveFileName, bool isCreative)
    {
        var world = LoadFromFile(saveFileName);
        world.gameConfig ??= GameConfigFactory.CreateDefaultConfig(isCreative ? GameConfigFactory.GameType.Creative : GameConfigFactory.GameType.Survival);
        world.gameConfig.IsCreativeMode = isCreative;
        var host = new BSIPlayerData
        {
            playerStats = world.playerStats ?? new(),
            savingPlayerSlots = world.savingPlayerSlots ?? [],
            additionPlayerSlots = world.additionPlayerSlots ?? [],
        };
        (world.playerStats, world.savingPlayerSlots, world.additionPlayerSlots) = (null, null, null);
        world.tutorialData = new();
        if (PrefsStore.HasKey(TutorialStage)) world.tutorialData.tutorialStage = PrefsStore.GetInt(TutorialStage, -1);
        if (PrefsStore.HasKey(TutorialStageTimer)) world.tutorialData.tutorialStageTimer = PrefsStore.GetFloat(TutorialStageTimer, 0);

        Storage.Files.SaveTogether(
        [
            (GetHostSavePath(indexSlot), Json.Write(host)),
            (Tagged(GetSavingWorldPath(indexSlot)), Json.Write(world)),
            (saveFileName + MovedEnding, ""),
        ]);
    }

    public static SavingData LoadFromFile(string fileName) =>
        z_SaveStore.Load<string>(fileName) is { Length: > 0 } text ? Json.Read<SavingData>(text) ?? WorldUtils.NewWorld() : WorldUtils.NewWorld();

    /// <summary>Written at once: a world that was converted only in memory would lose what it gained with the next slot.</summary>
    void ConvertOldPieces(int slot)
    {
        if (MigrateUtils.Migrate(SavingData)) SaveBuildingsFile(slot);
    }
}
