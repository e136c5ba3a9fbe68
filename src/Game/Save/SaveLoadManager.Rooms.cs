namespace Quorin.Saves;

// A guest plays in the host's world: it comes as a text, and so does what the host keeps of the guest.
public partial class SaveLoadManager
{
    public string GetWorldSaveData() => Json.Write(SavingData);

    /// <summary>Level and experience are the crew's, so a guest has the host's.</summary>
    public string GetPlayerSaveData(Player player, string playerSaveKey)
    {
        CheckGuestKey(playerSaveKey);
        if (SavingPlayerDatas.GetValueOrDefault(playerSaveKey) is not { } record)
            WritePlayerSaveData(record = CreateNewSaveDataPlayer(player), playerSaveKey);
        var host = Player.Instance.Stats;
        (record.playerStats.lvl, record.playerStats.currentExp) = (host.lvl, host.currentExp);
        return Json.Write(record);
    }

    public void OnResponseWorldSaveData(string saveData)
    {
        if (Receive<SavingData>(saveData) is not { } world) return;

        isMySave = false;
        if (!IsOnIsland) SavingData.DespawnAllBuildings();
        SavingData = world;
        if (!IsOnIsland) EnterReceivedWorld();
    }

    public void OnResponsePlayerSaveData(string saveData)
    {
        if (Receive<BSIPlayerData>(saveData) is not { } record) return;

        var player = Player.Instance;
        player.ResetPlayer();
        LoadPlayerFromData(player, record);
        if (!IsOnIsland && GetNearestFloor(player.fpsController.Object.Position) is { } floor) player.WarpToPosition(floor.Object.Position);
    }

    void EnterReceivedWorld()
    {
        GameManager.Instance?.IsCreativeMode = GameConfig.IsCreativeMode;
        if (SavingData.weatherStats is { } weather) WeatherManager.Instance?.LoadWeather(weather);
        new WorldCreatorHelper(SavingData, updateIds: false, LobbyController.IsPvPRoom).Build();
        WeatherManager.Instance?.LoadGameConfig(GameConfig, LoadWorldSaveStatus.LoadingSuccessfull);
        RaftManager.Instance?.UpdateBounds();
    }

    /// <summary>A text that makes no sense changes nothing here; without the host's world there is nothing to stay for.</summary>
    static T? Receive<T>(string text) where T : class
    {
        try
        {
            if (Json.Read<T>(text) is { } received) return received;
        }
        catch (Newtonsoft.Json.JsonException problem)
        {
            Log.Exception(problem, "The host's saved game");
        }
        LobbyController.Instance?.Disconnect(WithoutRecconect: true, inOnceBlockOnDisconnected: false);
        return null;
    }
}
