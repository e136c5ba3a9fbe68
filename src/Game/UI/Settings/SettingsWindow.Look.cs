namespace Quorin.UI.Windows;

public partial class SettingsWindow
{
    const float Width = 1180, Height = 900;

    protected override void Build(Element screen)
    {
        screen.Veil();
        var body = screen.Window("Settings/Title", Width, Height, Button_Close);
        var tabs = body.Row(10, name: "Tabs");
        var group = tabs.Object.Add<ToggleGroup>();
        tabs.ActionHint(ActionIds.PreviousPage, keyName: "");
        settingsPageData =
        [
            Page(SettingsPage.Common, Icons.Gear, BuildCommon),
            Page(SettingsPage.Graphic, MenuIcons.Raft, BuildGraphic),
            Page(SettingsPage.Inputs, Icons.Hammer, BuildInputs),
        ];
        tabs.ActionHint(ActionIds.NextPage, keyName: "");

        var footer = body.Row(name: "Footer");
        footer.Button("Settings/Reset", Button_ResetSettings).Wide(300).OnGamepad(ActionIds.ResetSettings);
        footer.Space();
        footer.HintLine(ActionIds.Back, "Buttons/Back", "Esc");
        BuildActivator(body.Parent!);
        BuildListening(screen);

        SettingsPageData Page(SettingsPage page, Sprite icon, Action<Element> build)
        {
            var tab = tabs.Tab($"Settings/{page}", group, isOn => OnTab(page, isOn), icon).Growing();
            var scroll = body.Scroll(8, new Edges(0, 0, 22, 0), $"{page}").Growing();
            build(scroll.Content);
            return new(page, tab, scroll.Object);
        }
    }

    void OnTab(SettingsPage page, bool isOn)
    {
        if (!isOn) return;

        InterfaceSound.Click();
        SelectPage(page);
    }

    void BuildCommon(Element rows)
    {
        languageDropdown = Guarded(rows.Option("Settings/Language", new SettingsLocalizationDropdown()));
        volumeSlider = rows.SliderOption("Settings/Volume", 0, 1, UpdateVolume);
        touchSlider = rows.SliderOption("Settings/Sensitivity", LowestSensitivity, HighestSensitivity, UpdateSens);
        smoothMouse = rows.SwitchOption("Settings/SmoothMouse", SwitchSmoothMouse);
        alwaysRunToggle = rows.SwitchOption("Settings/AlwaysRun", SwitchAlwaysRun);
        autoSaveToggle = rows.SwitchOption("Settings/AutoSave", SwitchAutoSave);
        swayRaftToggle = rows.SwitchOption("Settings/SwayRaft", SwitchSwayRaft);
        soundInBGToggle = rows.SwitchOption("Settings/SoundInBackground", SwitchSoundBackground);
        remindersToggle = rows.SwitchOption("Settings/Reminders", SwitchReminders);
        godmodeSetting = rows.SwitchOption("Settings/DeveloperMode", SwitchGodmode);
        particlesDropdown = Guarded(rows.Option("Settings/Particles", new SettingsParticlesDropdown()));
        animationUISpeedDropdown = Guarded(rows.Option("Settings/AnimationSpeedUI", new SettingsAnimationUISpeedDropdown()));
        translationToolToggle = rows.SwitchOption("Settings/TranslationTool", SwitchTranslationTool);
        showSticks = rows.SwitchOption("Settings/ShowSticks", SwitchShowSticks);
        stickSlider = rows.SliderOption("Settings/StickSize", 20, 60, UpdateSizeStick);
    }

    void BuildGraphic(Element rows)
    {
        fullscreenMode = rows.SwitchOption("Settings/Fullscreen", SwitchFullscreenMode);
        monitorDropdown = Guarded(rows.Option("Settings/Monitor", new SettingsMonitorDropdown()));
        var resolution = rows.OptionRow("Settings/Resolution");
        settingsResolutionOption = resolution.Object.Add(new SettingsResolutionOption { resolutionList = resolution.DropDown([], 0).Wide(400) });
        Guard(settingsResolutionOption.resolutionList);
        vsyncToggle = rows.SwitchOption("Settings/Vsync", SwitchVsync);
        fpsLockDropdown = Guarded(rows.Option("Settings/FpsLock", new SettingsFpsLockDropdown()));
        shadows = Guarded(rows.Option("Settings/Shadows", new SettingsShadowsDropdown()));
        antiAliasingDropdown = Guarded(rows.Option("Settings/AntiAliasing", new SettingsAntiAliasingDropdown()));
        ssaoToggle = rows.SwitchOption("Settings/SSAO", SwitchSSAO);
        renderDistanceDropdown = Guarded(rows.Option("Settings/RenderDistance", new SettingsRenderDistanceDropdown()));
        modelQualityDropdown = Guarded(rows.Option("Settings/ModelQuality", new SettingsModelQualityDropdown()));
        lodBiasDropdown = Guarded(rows.Option("Settings/LodBias", new SettingsLodBiasDropdown()));
        textureQualityDropdown = Guarded(rows.Option("Settings/TextureQuality", new SettingsTextureQualityDropdown()));
        fogToggle = rows.SwitchOption("Settings/Fog", SwitchFog);
        advancedFogToggle = rows.SwitchOption("Settings/AdvancedFog", SwitchAdvancedFog);
        showFPSToggle = rows.SwitchOption("Settings/ShowFPS", SwitchFPSMeter);
    }

    void BuildInputs(Element rows)
    {
        var list = rows.Column(8, name: "Rows");
        KeyBinderScroll = rows.Object.Add(new InputSettingsUI { inputContainer = list });
    }

    /// <summary>Lies over the whole window while a key is chosen.</summary>
    void BuildListening(Element screen)
    {
        var cover = screen.Veil();
        var board = cover.Box(Theme.Window, "Listening").Wide(760).Fitting(width: false).Pin(Spot.Bottom, y: 108);
        board.Stacked(false, 14, new Edges(44, 34));
        var text = board.Label("");
        var hint = board.Label("Controls/ListeningHint", Theme.SmallSize);
        (text.Align, hint.Align, hint.Colour) = (TextAlign.Centre, TextAlign.Centre, Theme.TextMuted);
        cover.Object.Active = false;
        (KeyBinderScroll.statusUI, KeyBinderScroll.statusText) = (cover.Object, text);
    }

    T Guarded<T>(T option) where T : SettingsDropdownUI
    {
        Guard(option.dropdown);
        return option;
    }

    /// <summary>Going back from an open list closes the list alone.</summary>
    void Guard(DropDown list) => list.OpenChanged = isOpen => PreventCloseGamepad = isOpen;
}
