namespace Quorin.Saves;

/// <summary>Owns the slot that is being played: its world, its players, and their files.</summary>
public partial class SaveLoadManager : SavableSingleton<SaveLoadManager>
{
    /// <summary>The key of the host's record, and of whoever plays alone. Guests have their user id.</summary>
    public const string HOST_PLAYER_SAVE_NAME = "player0";

    const string CurrentSlotPreference = "CurrentSaveSlot";
    const string UserIdFile = "Saves/UserId";

    /// <summary>Off where there is no raft: the records are loaded and nothing is built from them.</summary>
    public bool CreateEnvironmentAtStart = true;

    /// <summary>Off while the loaded world belongs to somebody else.</summary>
    bool isMySave = true;

    public bool IsOwnWorld => isMySave;

    public SaveLoadManager() => encryptData = true;

    /// <summary>The files of a slot are about to be written.</summary>
    public static event Action? GameWorldSaved;

    /// <summary>Another world begins, new or out of its slot; nothing of it has been read yet.</summary>
    public static event Action<int>? GameStartedLoaded;

    public SavingData SavingData { get; set; } = WorldUtils.NewWorld();
    public PlayerDataDictionary SavingPlayerDatas { get; private set; } = [];
    public string LocalUserId { get; private set; } = "";

    public GameConfig GameConfig => SavingData.gameConfig!;
    public string CurrentSlotRoomName => LobbyController.GetRoomName(CurrentSaveSlot);

    public int CurrentSaveSlot
    {
        get => Storage.Preferences.GetInt(CurrentSlotPreference);
        set
        {
            if (value == CurrentSaveSlot) return;

            FinishSave();
            Storage.Preferences.SetInt(CurrentSlotPreference, value);
            z_SaveStore.Attempt(Storage.Preferences.Flush);
        }
    }

    public void Init()
    {
        LoadUserId();
        // Whoever has no room on his disk is told so on his raft, and not left in the sea without one.
        z_SaveStore.Attempt(MigrateFromOldSaves);
        LoadGameSlot(CurrentSaveSlot);
        initialized = true;
    }

    /// <summary>The id under which hosts keep this player's record.</summary>
    public void LoadUserId()
    {
        var key = Tagged(UserIdFile);
        LocalUserId = z_SaveStore.TryLoad<string>(key) ?? "";
        if (!Guid.TryParse(LocalUserId, out _))
        {
            Storage.Files.ReportDamaged(key);
            LocalUserId = Guid.NewGuid().ToString();
            z_SaveStore.Attempt(() => z_SaveStore.Save(LocalUserId, key));
        }
        LobbyController.Instance?.SetAuthUserId(LocalUserId);
    }

    protected override void OnEnabled()
    {
        PlayerInventory.Changed += OnBagChanged;
        if (PlayerSpawner.Instance is not { } spawner) return;

        spawner.OnPlayerSpawn += OnPlayerSpawn;
        spawner.OnPlayerRespawn += SaveBeforeRespawn;
        spawner.OnResponseWorldSaveData += OnResponseWorldSaveData;
        spawner.OnResponsePlayerSaveData += OnResponsePlayerSaveData;
    }

    protected override void OnDisabled()
    {
        PlayerInventory.Changed -= OnBagChanged;
        if (!PlayerSpawner.HasInstance) return;

        var spawner = PlayerSpawner.Instance;
        spawner.OnPlayerSpawn -= OnPlayerSpawn;
        spawner.OnPlayerRespawn -= SaveBeforeRespawn;
        spawner.OnResponseWorldSaveData -= OnResponseWorldSaveData;
        spawner.OnResponsePlayerSaveData -= OnResponsePlayerSaveData;
    }

    void SaveBeforeRespawn() => SaveAll(checkPlayedTime: true, splitToSameFrames: false);

    string Tagged(string key) => SavableHelper.KeyOf(key, encryptData);
}
