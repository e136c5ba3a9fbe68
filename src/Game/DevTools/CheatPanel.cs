namespace Quorin;

/// <summary>Changes time, weather and the player for testing.</summary>
public class CheatPanel : WindowPopup;
