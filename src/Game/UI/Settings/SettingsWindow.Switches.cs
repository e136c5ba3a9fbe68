namespace Quorin.UI.Windows;

// What each control of the settings window does, at once.
public partial class SettingsWindow
{
    public static event Action<bool>? SSAOSettingChanged, FogSettingChanged, AdvancedFogSettingChanged, TranslationToolChanged;
    public static event Action<bool>? SmoothMouseChanged, SwayRaftChanged, AlwaysRunChanged;
    public static event Action<float>? SensetivityChanged;

    /// <summary>Whether to save, and every how many seconds.</summary>
    public static event Action<bool, float>? AutoSaveChanged;

    public void SwitchFPSMeter(bool value)
    {
        InterfaceSound.Click();
        Settings.showFPS = value;
        Settings.SaveDataChanged();
        Ui.InGameWindow.FpsDisplay?.ToggleActive(value);
    }

    public void SwitchShowSticks(bool value)
    {
        InterfaceSound.Click();
        Settings.ShowSticks = value;
        Ui.stick.UpdateVisible(value);
        Settings.SaveDataChanged();
    }

    public void SwitchVsync(bool value)
    {
        InterfaceSound.Click();
        Settings.vsync = value;
        fpsLockDropdown.Object.Active = !value;
        Screen.WaitsForMonitor = value;
        Quality.FrameLimit = Settings.fpsLock;
        Settings.SaveDataChanged();
    }

    public void SwitchFullscreenMode(bool value)
    {
        InterfaceSound.Click();
        Settings.IsFullScreen = value;
        Settings.SaveDataChanged();
        settingsResolutionOption.UpdateResolution();
    }

    public void SwitchSmoothMouse(bool value)
    {
        InterfaceSound.Click();
        Settings.SmoothMouse = value;
        Settings.SaveDataChanged();
        SmoothMouseChanged?.Invoke(value);
    }

    public void SwitchSSAO(bool value)
    {
        InterfaceSound.Click();
        Settings.ssaoEnabled = value;
        Settings.SaveDataChanged();
        SSAOSettingChanged?.Invoke(value);
        if (value && !isResetting) Ui.FrameLockAttentionWindow.OpenWindow(InterfaceSound.Click, null);
    }

    public void SwitchSoundBackground(bool value)
    {
        InterfaceSound.Click();
        Settings.soundInBackground = value;
        Settings.SaveDataChanged();
    }

    public void SwitchVoiceChat(bool value)
    {
        InterfaceSound.Click();
        Settings.VoiceChat = value;
        Settings.SaveDataChanged();
    }

    public void SwitchTranslationTool(bool value)
    {
        InterfaceSound.Click();
        Settings.translationTool = value;
        Settings.SaveDataChanged();
        TranslationToolChanged?.Invoke(value);
    }

    public void SwitchFog(bool value)
    {
        InterfaceSound.Click();
        Settings.fog = value;
        FogSettingChanged?.Invoke(value);
        ShowRow(advancedFogToggle, value);
        if (!value)
        {
            Settings.advancedFog = false;
            AdvancedFogSettingChanged?.Invoke(false);
            advancedFogToggle.SetOption(false, false);
        }
        Settings.SaveDataChanged();
    }

    public void SwitchAdvancedFog(bool value)
    {
        InterfaceSound.Click();
        Settings.advancedFog = value;
        Settings.SaveDataChanged();
        AdvancedFogSettingChanged?.Invoke(value);
    }

    public void SwitchAutoSave(bool value)
    {
        InterfaceSound.Click();
        Settings.autoSaveEnable = value;
        Settings.SaveDataChanged();
        AutoSaveChanged?.Invoke(value, Settings.autoSaveTimer);
    }

    public void SwitchSwayRaft(bool value)
    {
        InterfaceSound.Click();
        Settings.swayRaftEnable = value;
        Settings.SaveDataChanged();
        if (value && !isResetting)
        {
            GameManager.Instance.GameState = GameState.DialogWindow;
            Ui.FrameLockAttentionWindow.OpenWindow(() => Run(CloseAttentionWindow()), () => Run(CloseAttentionWindow()));
        }
        SwayRaftChanged?.Invoke(value);
    }

    public void SwitchAlwaysRun(bool value)
    {
        InterfaceSound.Click();
        Settings.alwaysRun = value;
        Settings.SaveDataChanged();
        AlwaysRunChanged?.Invoke(value);
    }

    public void SwitchReminders(bool value)
    {
        InterfaceSound.Click();
        NotificationManager.Instance.IsWanted = value;
    }

    public void UpdateSens(float value)
    {
        Settings.Sensetivity = value;
        SensetivityChanged?.Invoke(value);
        Settings.SaveDataChanged();
    }

    public void UpdateSizeStick(float value)
    {
        Settings.StickSize = value;
        Settings.SaveDataChanged();
        Ui.stick.stickBaseRealSize = value;
        Ui.stick.StickSizeInit();
    }

    public void UpdateVolume(float value)
    {
        Settings.Volume = value;
        Settings.SaveDataChanged();
        AudioManager.Instance?.SetVolume(value);
    }
}
