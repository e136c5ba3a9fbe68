namespace Quorin;

/// <summary>The steps in which a kind can be turned before it is placed.</summary>
public enum RotateBuildingType { None, Only90, Only45, Only180 }

public sealed record RotateBuildingData(BuildItemId buildId, RotateBuildingType rotateBuildingType);
