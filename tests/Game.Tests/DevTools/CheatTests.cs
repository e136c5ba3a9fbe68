using Quorin.UI;

namespace Quorin.Tests;

public sealed class CheatTests
{
    const string Code = """{"DeveloperCode":"Driftwood"}""";

    [Fact]
    public void ElevenClicksAndTheCodeMakeADeveloperUntilAWrongCodeIsTyped()
    {
        using var game = Playthrough.Start(Code);
        Enter("driftWOOD");
        Assert.True(Godmode.Instance.AmIGod());
        Assert.DoesNotContain("driftwood", PrefsStore.GetString(Godmode.LastPassword), StringComparison.OrdinalIgnoreCase);

        game.Restart();
        Assert.True(Godmode.Instance.AmIGod());
        Enter("flotsam");
        Assert.True(Godmode.Instance.AmIGod());
        game.Restart();
        Assert.False(Godmode.Instance.AmIGod());
        Assert.Empty(game.Problems);

        void Enter(string code)
        {
            game.Click("Settings");
            game.Run(1);
            var window = game.Ui.SettingsWindow;
            game.Click(window.GodmodeActivator, times: 10);
            Assert.False(window.UnlockGodmodeWindow.isOpen);
            game.Click(window.GodmodeActivator);
            game.Run(0.5f);
            game.Hands.Type(code);
            game.Frames(2);
            game.Press(Key.Enter);
            game.Run(0.5f);
            Assert.Equal(GameState.SettingsGame, game.State);
        }
    }

    [Fact]
    public void WithoutACodeInTheSettingsNobodyGetsIn()
    {
        using var game = Playthrough.Start();
        Assert.False(Godmode.Instance.Unlock(""));
        game.Restart();
        Assert.False(Godmode.Instance.AmIGod());
    }

    [Fact]
    public void ThePanelOpensForDevelopersAloneAndGivesThePlayBack()
    {
        using var game = Playthrough.NewRaft();
        game.Press(Key.F9);
        Assert.Equal(GameState.InGame, game.State);

        Godmode.Instance.EnableGodMode();
        game.Ui.UpdateVisibleCheatButton();
        game.Press(Key.F9);
        Assert.Equal(GameState.CheatPanel, game.State);
        game.Run(0.5f);

        var panel = game.Ui.CheatPanel;
        panel.OnAddallCode();
        Assert.True(game.Player.Inventory.HasInventoryItem(ItemType.Snails));
        panel.levelPlayerSlider.Value = 9;
        Assert.Equal(9, game.Player.Stats.GetPlayerLevel());
        panel.Button_ExecTradeRaft();
        foreach (var id in new[] { "8888", "1234", "Planks", "999999", $"{(int)ItemType.IslandScannerRoutePageBig}" }) ItemCommandsRun($"item {id}");
        Assert.True(game.Player.Inventory.HasInventoryItem(ItemType.IslandScannerRadio));

        panel.Button_AddCustomItem();
        game.Run(0.5f);
        game.Press(Key.Escape);
        Assert.Equal((GameState.CheatPanel, false), (game.State, panel.addedCustomPanel.isOpen));
        game.Press(Key.Escape);
        Assert.Equal(GameState.InGame, game.State);
        Assert.Empty(game.Problems);

        static void ItemCommandsRun(string line) => Assert.True(ConsoleCommands.TryRun(line, out var answer), answer);
    }

    [Fact]
    public void EveryCommandHasANameOfItsOwn()
    {
        var names = typeof(GameProgram).Assembly.GetTypes()
            .SelectMany(static type => type.GetMethods(System.Reflection.BindingFlags.Static | System.Reflection.BindingFlags.Public | System.Reflection.BindingFlags.NonPublic))
            .Select(static method => (ConsoleCommandAttribute?)Attribute.GetCustomAttribute(method, typeof(ConsoleCommandAttribute)))
            .OfType<ConsoleCommandAttribute>().Select(static mark => mark.Name).ToArray();
        Assert.Equal(names.Distinct(), names);
    }
}
