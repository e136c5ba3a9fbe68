namespace Quorin;

/// <summary>Brings the local player into the world.</summary>
public partial class PlayerSpawner : Component
{
    static PlayerSpawner? instance;

    public Template? PlayerPrefab;

    /// <summary>Made anew with every player.</summary>
    public AdditionalObject[] AdditionalObjects = [];
    public Template? CustomizationPrefab;
    readonly List<SceneObject> localSpawnedObjects = [];
    SceneObject? customizationObject;

    public sealed record AdditionalObject(Template Prefab, bool IsNetworkPrefab = false, bool CanSpawnOnIsland = false);

    public event Action<Player>? OnPlayerSpawn;
    public event Action? OnPlayerRespawn;

    /// <summary>The host's texts for somebody who joins.</summary>
    public event Action<string>? OnResponseWorldSaveData;
    public event Action<string>? OnResponsePlayerSaveData;

    public static bool HasInstance => instance.IsAlive();
    public static PlayerSpawner Instance => instance.IsAlive() ? instance : (instance = Scene.Find<PlayerSpawner>())!;

    public Player? LocalPlayer { get; private set; }
    public bool IsActiveCustomizationObject => customizationObject is { ActiveInScene: true };

    public SceneObject CustomizationObject => customizationObject.IsAlive()
        ? customizationObject
        : customizationObject = CustomizationPrefab is { } template ? Scene.Create(template) : new SceneObject("Customization") { Active = false };

    public void ReceiveWorldSaveData(string text) => OnResponseWorldSaveData?.Invoke(text);
    public void ReceivePlayerSaveData(string text) => OnResponsePlayerSaveData?.Invoke(text);

    /// <summary>Does nothing while there is a player.</summary>
    public void Spawn()
    {
        ForgetPlayerOfOtherKind();
        if (LocalPlayer.IsAlive()) return;

        if (Scene.Find<Player>(inactive: true) is { } present)
        {
            Player.Instance = LocalPlayer = present;
            return;
        }
        if (PlayerPrefab is null) return;

        LocalPlayer = Scene.Create(PlayerPrefab, Vector3.Zero, Quaternion.Identity).Get<Player>()!;
        RespawnAdditionalObjects();
        Player.Instance = LocalPlayer;
        OnPlayerSpawn?.Invoke(LocalPlayer);
    }

    /// <summary>A player without a network view is of no use in a room, nor one with a view outside.</summary>
    void ForgetPlayerOfOtherKind()
    {
        if (!LocalPlayer.IsAlive() || Net.InRoom == LocalPlayer.Get<NetView>() is { ViewId: > 0 }) return;

        LocalPlayer = null;
        OnPlayerRespawn?.Invoke();
    }

    /// <summary>Puts the player there and lets play begin.</summary>
    public void SpawnPlayerImmidiatly(Vector3 position, Quaternion rotation)
    {
        Spawn();
        GameManager.Instance.GiveControl();
        Player.Instance.WarpToPosition(position);
        Player.Instance.cameraControll.SetRotationY(Rotations.ToAngles(rotation).Y);
        GameManager.Instance.ShowPlay();
    }

    public void RespawnAdditionalObjects()
    {
        foreach (var old in localSpawnedObjects) Destroy(old);
        localSpawnedObjects.Clear();

        var onIsland = GameManager.Instance is { IsIsland: true };
        foreach (var wanted in AdditionalObjects.Where(o => o.CanSpawnOnIsland || !onIsland))
        {
            var made = Scene.Create(wanted.Prefab);
            localSpawnedObjects.Add(made);
            made.Get<INetworkSingleton>()?.DestroyOtherObjects();
        }
    }
}
