namespace Quorin;

/// <summary>Begins play when the survival scene stands.</summary>
public partial class AppSceneStarter : Component;
