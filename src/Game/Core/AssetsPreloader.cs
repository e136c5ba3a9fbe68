namespace Quorin;

/// <summary>Answers requests for downloadable content.</summary>
public partial class AssetsPreloader : Singleton<AssetsPreloader>;
