namespace Quorin.Saves;

/// <summary>Saves every few minutes of play, and whenever the player reaches a level.</summary>
public sealed class AutosaveGame : Component
{
    public bool _autosaveOnLevelUp = true;

    bool _autoSaveEnable;
    float _timerAutoSave, _timer;

    protected override void OnCreated()
    {
        if (SettingsGameManager.Instance?.settingsGame is not { } settings) return;

        (_autoSaveEnable, _timerAutoSave) = (settings.autoSaveEnable, settings.autoSaveTimer);
    }

    protected override void OnEnabled()
    {
        SettingsWindow.AutoSaveChanged += SettingsWindowOnAutoSaveChanged;
        CharacterStats.PlayerLevelChanged += OnPlayerLevelChanged;
    }

    protected override void OnDisabled()
    {
        SettingsWindow.AutoSaveChanged -= SettingsWindowOnAutoSaveChanged;
        CharacterStats.PlayerLevelChanged -= OnPlayerLevelChanged;
    }

    protected override void OnFrame()
    {
        if (!_autoSaveEnable || !GameManager.IsWorldRunning || GameManager.Instance.IsIsland) return;

        _timer += Time.Delta;
        // A save gives back what lies in the trader's chest, and nobody would sell anything.
        if (_timer < _timerAutoSave || GameManager.Instance.GameState == GameState.TradeTrasher) return;

        _timer = 0;
        SaveLoadCustomizationManager.Instance?.SaveSafe();
        Save();
    }

    void SettingsWindowOnAutoSaveChanged(bool value, float autoSaveTimer)
    {
        (_autoSaveEnable, _timerAutoSave) = (value, autoSaveTimer);
        if (value) _timer = 0;
    }

    void OnPlayerLevelChanged(int level)
    {
        // What the old level cost has not been taken off yet.
        if (_autosaveOnLevelUp) After(0, Save);
    }

    static void Save() => SaveLoadManager.Instance?.SaveAll(checkPlayedTime: true, splitToSameFrames: true);
}
