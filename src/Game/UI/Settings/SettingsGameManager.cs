namespace Quorin.UI;

/// <summary>Owns the player's settings.</summary>
public partial class SettingsGameManager : SavableSingleton<SettingsGameManager>;
