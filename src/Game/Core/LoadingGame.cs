namespace Quorin;

/// <summary>Brings the services up, one after the other.</summary>
public partial class LoadingGame : Component;
