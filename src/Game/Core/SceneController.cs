namespace Quorin;

/// <summary>Owns every change of scene.</summary>
public partial class SceneController : Singleton<SceneController>;
