namespace Quorin.UI.Windows;

/// <summary>Travels to an island of a chosen kind.</summary>
public sealed class CheatTravelIsland : CheatSubPanel
{
    public DropDown islandTypeDropDown = null!;
    public IslandRouteListData.IslandType travelIslandType = IslandRouteListData.IslandType.Island1;

    public void OnChangeTravelIslandType(int index) => travelIslandType = (IslandRouteListData.IslandType)index;

    public void Button_Travel()
    {
        var route = IslandRouteListFactory.GetRandomIslandRouteList(includeChristmasIsland: false);
        route.islandType = travelIslandType;
        IslandManager.Instance.TryTravelIsland(route, SendInvite: true, -1);
    }

    protected override void BuildBody(Element body)
    {
        islandTypeDropDown = body.DropDown(Enum.GetNames<IslandRouteListData.IslandType>(), 0, OnChangeTravelIslandType);
        body.Button("Cheats/Travel", Button_Travel, Theme.PrimaryButton);
    }
}
