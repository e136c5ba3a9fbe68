namespace Quorin.UI;

/// <summary>A message of the menus, which a pause leaves alone.</summary>
public sealed class MainMenuMessageInfoUI : BaseMessageInfoUI;
