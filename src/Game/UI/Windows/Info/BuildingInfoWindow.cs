namespace Quorin;

/// <summary>A building recipe.</summary>
public sealed class BuildingInfoWindow : RecipeInfoWindow;
