namespace Quorin.Saves;

public partial class SaveLoadManager
{
    public const string BackupsFolder = "Saves/Backups";

    /// <summary>Tells those who read reports that a machine sent this one.</summary>
    const string DamagedSave = "undfisvccd6589";

    /// <summary>Copies a damaged slot aside and reports it. A slot has one backup at most.</summary>
    public bool TryCreateBackupSave(int slotIndex)
    {
        var backup = Storage.Files.FullPath($"{BackupsFolder}/{slotIndex}");
        if (Directory.Exists(backup)) return false;

        if (!z_SaveStore.Attempt(() => MyUtils.DirectoryCopy(Storage.Files.FullPath(GetSlotFolder(slotIndex)), backup, copySubDirs: true, overwriteExistFiles: true, "*.json")))
        {
            // Half a backup would stand in the way of a whole one.
            z_SaveStore.Attempt(() => Storage.Files.DeleteFolder($"{BackupsFolder}/{slotIndex}"));
            return false;
        }
        return z_SaveStore.Attempt(() =>
        {
            if (z_UserReporter.Instance is { } reporter)
                reporter.Run(reporter.Send([.. z_FileReport.FolderToReports(backup, "*"), new z_DataReport(DamagedSave, $"Description_{DamagedSave}.txt")], Texts.Language.Code, null));
        });
    }

    /// <summary>Moves a backup into a slot.</summary>
    public bool RestoreBackup(string backup, int slot)
    {
        FinishSave();
        var restored = z_SaveStore.Attempt(() => Storage.Files.CopyFolder($"{BackupsFolder}/{backup}", GetSlotFolder(slot)));
        if (restored) z_SaveStore.Attempt(() => Storage.Files.DeleteFolder($"{BackupsFolder}/{backup}"));
        if (restored && slot == CurrentSaveSlot) ReloadCurrentGame();
        return restored;
    }
}
