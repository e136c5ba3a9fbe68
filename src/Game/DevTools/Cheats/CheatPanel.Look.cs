namespace Quorin.UI.Windows;

public partial class CheatPanel
{
    const float Width = 1500, Height = 960, ButtonWidth = 330;

    protected override void Build(Element screen)
    {
        screen.Veil();
        var body = screen.Window("Cheats/Title", Width, Height, CloseWindow);
        PageTurner.Add(body, true,
            new("Cheats/World", Icons.Gear, page => BuildWorld(page.Scroll().Growing().Content)),
            new("Cheats/Player", MenuIcons.Raft, page => BuildPlayer(page.Scroll().Growing().Content)),
            new("Cheats/Items", Icons.Bag, page => BuildItems(page.Scroll().Growing().Content)),
            new("Cheats/More", Icons.Hammer, page => BuildMore(page.Scroll().Growing().Content)));
    }

    void BuildWorld(Element rows)
    {
        daysLivesText = rows.Text("");
        rainDate = rows.Text("");
        (cycleSlider, cycleText) = Measured(rows, "Hour", 0, 23.99f, OnChangeCycle);
        (timeScleSlider, timeScaleText) = Measured(rows, "TimeScale", 0, 10, OnChangeTimeScale);
        (cloundessSlider, cloudnessText) = Measured(rows, "Clouds", 0, 1, OnChangeCloudness);
        rainToggle = rows.SwitchOption("Cheats/RainToday", static on => Weather.rain = on);
        rainyToggle = rows.SwitchOption("Cheats/RainNow", static on => Weather.rainy = on);
        Buttons(rows,
            ("StartRain", Button_StartRain), ("StopRain", Button_StopRain), ("StartThunder", Button_StartThunder), ("StopThunder", Button_StopThunder),
            ("SharkAttack", Button_SharkAttack), ("KillShark", Button_KillShark), ("NewShark", Button_ResurectShark), ("Trader", Button_ExecTradeRaft),
            ("RandomIsland", Button_TravelRandomIsland), ("ToRaft", Button_TravelToRaft), ("Teleport", OnTeleportAtPoint));
    }

    void BuildPlayer(Element rows)
    {
        healthPlayerSlider = rows.SliderOption("Cheats/Health", 0, 1, OnChangePlayer_Health);
        hungryPlayerSlider = rows.SliderOption("Cheats/Food", 0, 1, OnChangePlayer_Hungry);
        thirstPlayerSlider = rows.SliderOption("Cheats/Water", 0, 1, OnChangePlayer_Thirst);
        levelPlayerText = rows.Text("");
        levelPlayerSlider = rows.SliderOption("Cheats/Level", 1, CharacterStats.MAX_LEVEL, OnChangePlayer_Level);
        levelPlayerSlider.WholeNumbers = true;
        Buttons(rows,
            ("MaxLevel", OnMaxlevelCode), ("Experience", Button_OnAddExp), ("Creative", OnUnlockcreativeCode),
            ("Pearls", () => OnAddPerls(Pearls)), ("Shells", () => Button_AddShellPearl(Shells)), ("Doubloons", () => Button_AddPvPDoubloon(Doubloons)));
    }

    void BuildItems(Element rows) => Buttons(rows,
        ("Tools", OnAddtoolsCode), ("Materials", OnAddallCode), ("RawFood", AddRawFood), ("Meals", AddEatingFood), ("NewItems", OnAddNewItemsCode),
        ("Fight", Button_PVPItems), ("SignalPistol", OnAddSignalPistolCode), ("Flares", OnAddSignalAmmoCode), ("Coconut", Button_AddClosedCoconut),
        ("Extinguisher", Button_AddExtinuisher), ("RoutePage", Button_GenerateRouteList), ("AnyItem", Button_AddCustomItem));

    void BuildMore(Element rows)
    {
        isNewUserToggle = rows.SwitchOption("Cheats/NewUser", OnChangeToggle_IsNewUser);
        Buttons(rows,
            ("Offers", Button_ResetAllOffersData), ("Island", Open<CheatTravelIsland>), ("Christmas", Open<CheatChristmas>),
            ("Holidays", Open<CheatHoliday>), ("Ads", Open<CheatAdsRemoteMonitoring>));

        void Open<T>() where T : CheatSubPanel => subPanels.OfType<T>().First().OpenWindow();
    }

    static (Slider, Label) Measured(Element rows, string name, float min, float max, Action<float> changed)
    {
        var slider = rows.SliderOption($"Cheats/{name}", min, max, changed);
        var value = slider.Element.Parent!.Text("", Theme.SmallSize).Wide(80).Fitting(width: false);
        return (slider, value);
    }

    static void Buttons(Element rows, params ReadOnlySpan<(string Name, Action Do)> buttons)
    {
        var grid = rows.Grid(gap: 12);
        grid.Object.Get<GridLayout>()!.Cell = new(ButtonWidth, Theme.RowHeight);
        foreach (var (name, act) in buttons)
            grid.Button($"Cheats/{name}", () =>
            {
                act();
                Log.Info($"<color=red>Cheat code activated {name}</color>");
            });
    }
}
