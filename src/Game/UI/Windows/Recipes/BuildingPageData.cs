namespace Quorin;

/// <summary>A page of a recipe window.</summary>
public sealed record BuildingPageData(ArtifactWindowPageType tabType, ScrollView content, ArtifactWindowTabUI tab, NotificationIconUI news);
