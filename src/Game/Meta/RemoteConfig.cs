namespace Quorin;

/// <summary>Values that can be changed from outside.</summary>
public partial class RemoteConfig : Singleton<RemoteConfig>;
