namespace Quorin;

/// <summary>A page of the settings window with its tab.</summary>
public sealed record SettingsPageData(SettingsWindow.SettingsPage page, Toggle toggle, SceneObject content);
