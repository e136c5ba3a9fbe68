namespace Quorin;

/// <summary>Changes time, weather and the player for testing.</summary>
public partial class CheatPanel : WindowPopup;
