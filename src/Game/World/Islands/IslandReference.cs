namespace Quorin;

public sealed record IslandReference(IslandRouteListData.IslandType islandType, string sceneReference);
