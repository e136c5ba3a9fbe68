using Quorin.Island;

namespace Quorin;

/// <summary>Travel between raft and islands.</summary>
public partial class IslandManager : Singleton<IslandManager>
{
    /// <summary>The islands there are, and where their templates can be found.</summary>
    public IslandReference[] islands = [];
    public IslandRouteListData.IslandType loadedIslandType;

    /// <summary>The island that stands.</summary>
    public IslandData? CurrentIslandData;
    public IslandRouteListData? LastIslandData;
    public bool isInitiator;
    public bool removeRouteList;

    /// <summary>The survival scene is loaded by travel back: play goes on without the menu.</summary>
    public static bool FromIsland { get; set; }
    public static int GenerateSeed { get; set; }

    /// <summary>After each travel, to an island and back.</summary>
    public static event Action? PlayerTraveled;

    public IslandReference? GetAssetReferenceIsland(IslandRouteListData.IslandType type) => Array.Find(islands, island => island.islandType == type);

    public static string GetMessageError(IslandLoadResultCode code) => Texts.Get(code switch
    {
        IslandLoadResultCode.NetworkError => "IslandLoader/LoadFailed/NetworkError",
        IslandLoadResultCode.BundleUnavailable => "IslandLoader/LoadFailed/BundleUnavailable",
        IslandLoadResultCode.InsufficientStorage => "IslandLoader/LoadFailed/InsufficientStorage",
        _ => "IslandLoader/LoadFailed",
    });

    public void TryTravelIsland(IslandRouteListData islandRouteDate, bool SendInvite, int traveledKayakId)
    {
        (LastIslandData, loadedIslandType) = (islandRouteDate, islandRouteDate.islandType);
        Run(SceneController.Instance.LoadIslandScene());
        GameManager.Instance.IsIsland = true;
        PlayerTraveled?.Invoke();
    }

    public void TryTravelRaft(bool SendInvite)
    {
        FromIsland = true;
        SceneController.Instance.LoadRaftScene();
        GameManager.Instance.IsIsland = false;
        PlayerTraveled?.Invoke();
    }
}

public sealed record IslandReference(IslandRouteListData.IslandType islandType, string sceneReference);
