namespace Quorin;

/// <summary>Ads, of which there are none here.</summary>
public partial class AdManager : Component;
