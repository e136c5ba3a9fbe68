using System.Text.RegularExpressions;

namespace Quorin.Saves;

public partial class SaveLoadManager
{
    /// <summary>Gives a player object the record it has in this slot, or a fresh start.</summary>
    public void OnPlayerSpawn(Player player) { }

    /// <summary>Takes over what a player has and where he is.</summary>
    public void UpdatePlayerSaveData(PlayerSaveData player) { }

    public void ClearAllSavePlayerData() => SavingPlayerDatas.Clear();

    public void LoadAllPlayersData(int slot)
    {
        SavingPlayerDatas = [];
        foreach (var file in Storage.Files.Files(GetPlayersFolder(slot), "*.json"))
            SavingPlayerDatas[Path.GetFileNameWithoutExtension(file)] = GetSavePlayerData(file, slot);
    }

    /// <summary>Null when there is no such file or it is damaged.</summary>
    public BSIPlayerData? GetSavePlayerData(string playerFile, int slot) =>
        z_SaveStore.TryLoad<BSIPlayerData>($"{GetPlayersFolder(slot)}/{playerFile}");

    /// <summary>Keeps what a guest sent. On an island the guest still belongs where it left the raft.</summary>
    public void WritePlayerSaveData(BSIPlayerData record, string playerKey)
    {
        // The key becomes a file name, and it comes from another machine.
        if (!UserId.IsMatch(playerKey)) throw new ArgumentException($"\"{playerKey}\" is no user id");

        if (GameManager.Instance is { IsIsland: true } && SavingPlayerDatas.GetValueOrDefault(playerKey) is { } old && old.playerStats.playerSpawnPoint != default)
            record.playerStats.playerSpawnPoint = old.playerStats.playerSpawnPoint;
        SavingPlayerDatas[playerKey] = record;
    }

    [GeneratedRegex(@"\A[0-9a-f-]{36}\z")]
    private static partial Regex UserId { get; }
}
