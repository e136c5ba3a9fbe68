namespace Quorin.Saves;

public partial class SaveLoadManager
{
    public const string BackupsFolder = "Saves/Backups";

    /// <summary>Copies a damaged slot aside and reports it. A slot has one backup at most.</summary>
    public bool TryCreateBackupSave(int slotIndex)
    {
        var backup = Storage.Files.FullPath($"{BackupsFolder}/{slotIndex}");
        if (Directory.Exists(backup)) return false;

        return z_SaveStore.Attempt(() =>
        {
            MyUtils.DirectoryCopy(Storage.Files.FullPath(GetSlotFolder(slotIndex)), backup, copySubDirs: true, overwriteExistFiles: true, "*.json");
            Platform.BugReports.Send([.. ReportFiles(backup), Report("Description_undfisvccd6589.txt", "undfisvccd6589"u8.ToArray())], _ => { });
        });
    }

    /// <summary>Moves a backup into a slot.</summary>
    public bool RestoreBackup(string backup, int slot)
    {
        FinishSave();
        var restored = z_SaveStore.Attempt(() =>
        {
            Storage.Files.CopyFolder($"{BackupsFolder}/{backup}", GetSlotFolder(slot));
            Storage.Files.DeleteFolder($"{BackupsFolder}/{backup}");
        });
        if (restored && slot == CurrentSaveSlot) ReloadCurrentGame();
        return restored;
    }

    static IEnumerable<ReportFile> ReportFiles(string folder) => Directory
        .EnumerateFiles(folder, "*", SearchOption.AllDirectories)
        .Select(file => Report(Path.GetRelativePath(folder, file), File.ReadAllBytes(file)));

    static ReportFile Report(string name, byte[] content) => new(name, "application/octet-stream", content);
}
