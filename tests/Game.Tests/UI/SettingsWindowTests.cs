using Quorin.UI;
using Quorin.UI.Windows;
using static Quorin.UI.Windows.SettingsWindow;

namespace Quorin.Tests;

public sealed class SettingsWindowTests : InterfaceTest
{
    readonly SettingsWindow window;

    public SettingsWindowTests()
    {
        window = Ui.SettingsWindow = Windows.Window(new SettingsWindow(), WindowOrder.Settings);
        Ui.FrameLockAttentionWindow = Windows.Window(new PopupWindow { texts = "FrameLockAttention", isNotice = true }, WindowOrder.Popup);
        Ui.ResetSettingsWindow = Windows.Window(new ResetSettingsWindow(), WindowOrder.Popup);
        Settings.advancedFog = true;
        Game.GameState = GameState.SettingsGame;
        window.OpenWindow();
        Frames(3);
    }

    [Fact]
    public void DenseFogGoesWithTheFog()
    {
        var told = new List<string>();
        Action<bool> fog = value => told.Add($"fog {value}"), dense = value => told.Add($"dense {value}");
        FogSettingChanged += fog;
        AdvancedFogSettingChanged += dense;
        window.fogToggle.SetOption(false, true);
        FogSettingChanged -= fog;
        AdvancedFogSettingChanged -= dense;

        Assert.Equal(["fog False", "dense False"], told);
        Assert.False(Settings.fog || Settings.advancedFog || window.advancedFogToggle.Object.Active || window.advancedFogToggle.innerValue);
    }

    [Fact]
    public void CostlyChoicesWarnOnceAndCheapOnesDoNot()
    {
        window.shadows.dropdown.Value = 2;
        Assert.Equal((ShadowsType.Soft, ShadowQuality.Soft), (Settings.Shadows, Quality.Shadows));
        Assert.True(Ui.FrameLockAttentionWindow.isOpen);

        Ui.FrameLockAttentionWindow.CloseWindow();
        window.shadows.dropdown.Value = 0;
        window.renderDistanceDropdown.dropdown.Value = 3;
        Assert.False(Ui.FrameLockAttentionWindow.isOpen);
        Assert.Equal(RenderDistanceType.Near, Settings.renderDistance);
    }

    [Fact]
    public void TheWarningAboutSwayingGivesTheWindowBack()
    {
        window.swayRaftToggle.SetOption(false, true);
        Assert.False(Ui.FrameLockAttentionWindow.isOpen);
        window.swayRaftToggle.SetOption(true, true);
        Assert.Equal(GameState.DialogWindow, Game.GameState);
        Frames(1);
        window.Button_Close();
        Assert.True(window.isOpen);

        Ui.FrameLockAttentionWindow.Button_Yes();
        Frames(3);
        Assert.Equal(GameState.SettingsGame, Game.GameState);
    }

    [Fact]
    public void ResetTouchesOnlyTheOpenPage()
    {
        (Settings.Volume, Settings.Shadows) = (0.2f, ShadowsType.Soft);
        window.vsyncToggle.SetOption(true, true);
        window.smoothMouse.SetOption(true, true);
        window.swayRaftToggle.SetOption(false, true);
        window.SelectNextPage();
        Reset();
        Assert.False(Screen.WaitsForMonitor || window.vsyncToggle.innerValue);
        Assert.True(window.smoothMouse.innerValue);
        Assert.Equal((0.2f, ShadowsType.Disabled), (Settings.Volume, Settings.Shadows));

        Settings.Shadows = ShadowsType.Soft;
        window.SelectPrevPage();
        Reset();
        Assert.Equal((1, ShadowsType.Soft), (Settings.Volume, Settings.Shadows));
        Assert.False(window.smoothMouse.innerValue || Ui.FrameLockAttentionWindow.isOpen);

        void Reset()
        {
            Frames(2);
            window.Button_ResetSettings();
            Ui.ResetSettingsWindow.Button_Yes();
            Frames(3);
        }
    }

    [Fact]
    public void BackClosesAnOpenListFirst()
    {
        window.SelectNextPage();
        Frames(2);
        window.shadows.dropdown.OnSubmit();
        Frames(1);
        Tap(GamepadButton.Y);
        Assert.False(Ui.ResetSettingsWindow.isOpen);
        Tap(Key.Escape);
        Assert.False(window.shadows.dropdown.IsOpen);
        Assert.True(window.isOpen);
        Tap(Key.Escape);
        Assert.False(window.isOpen);
    }

    [Fact]
    public void AGamepadGoesFromOffToOnAndBackWhateverStandsAboveAndBelow()
    {
        foreach (var option in new[] { window.smoothMouse, window.fullscreenMode, window.vsyncToggle, window.ssaoToggle })
        {
            if (!option.Object.ActiveInScene) window.SelectNextPage();
            Frames(2);
            option.offToggle.Select();
            Tap(GamepadButton.DpadRight);
            Assert.Equal(option.onToggle.Object, Focus.Selected);
            Tap(GamepadButton.DpadLeft);
            Assert.Equal(option.offToggle.Object, Focus.Selected);
        }
    }

    [Fact]
    public void AnotherLanguageKeepsTheChoices()
    {
        window.renderDistanceDropdown.dropdown.Value = 4;
        Texts.Choose("ru");
        Assert.Equal(4, window.renderDistanceDropdown.dropdown.Value);
        Assert.Equal(Texts.Find("Settings/RenderDistance/Nearest", "ru"), window.renderDistanceDropdown.dropdown.Label.Text);
    }
}
