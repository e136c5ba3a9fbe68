namespace Quorin;

/// <summary>Chooses the language.</summary>
public partial class LocalizationManager : Singleton<LocalizationManager>;
