namespace Quorin.UI;

/// <summary>The loading screen.</summary>
public partial class LoadingCanvas : Singleton<LoadingCanvas>;
