using Quorin.InputSystem;
using Quorin.UI;

namespace Quorin.Tests;

public sealed class InputTests : PlayerTest
{
    static InputControllerModel Wishes => InputController.Instance.Input;

    [Fact]
    public void AKeyPressLastsOneFrameAndAHeldKeyStays()
    {
        Press(Key.Space);
        var downs = 0;
        for (var frame = 0; frame < 10; frame++)
        {
            Step();
            if (Wishes.jumpDown) downs++;
        }
        Assert.Equal(1, downs);
        Assert.True(Wishes.jump);
    }

    [Fact]
    public void OneMouseButtonWorksOnlyTheToolOnOffer()
    {
        Hud.buttonHook.Active = true;
        Press(MouseButton.Left);
        Step(2);
        Assert.True(Wishes.hook);
        Assert.False(Wishes.action || Wishes.bait);

        Release(MouseButton.Left);
        Step(2);
        Assert.True(Wishes.hookUp);
        Assert.False(Wishes.chopUp || Wishes.shootUp);
    }

    [Fact]
    public void AResetButtonIsSilentUntilItIsPressedAgain()
    {
        Hud.buttonAttack.Active = true;
        Press(MouseButton.Left);
        Step(3);
        Assert.True(Wishes.action);

        InputController.Instance.ResetControll();
        Step(2);
        Assert.False(Wishes.action);
        Release(MouseButton.Left);
        Step(2);
        Assert.False(Wishes.actionUp);
    }

    [Fact]
    public void NumbersChooseSlots()
    {
        Press(Key.D3);
        Step();
        Assert.True(Wishes.quickBar3);
        Step();
        Assert.False(Wishes.quickBar3);
    }

    [Fact]
    public void GamepadsSeeOnlyTheActionsOfTheMoment()
    {
        Game.Hands.PlugInGamepad();
        Press(GamepadButton.A);
        Step();
        Assert.True(InputController.Instance.IsGamepadInput);

        InputController.Instance.OnChangeGameState(GameState.CustomizationColorPicker);
        var usable = GameStateRow.Of(GameState.CustomizationColorPicker).KeyMaps;
        Assert.All(Input.Player.Maps, map => Assert.Equal(usable.Contains(map.Category), map.Enabled));

        Release(GamepadButton.A);
        Press(Key.W);
        Step(2);
        InputController.Instance.OnChangeGameState(GameState.InGame);
        InputController.Instance.OnChangeGameState(GameState.Pause);
        Assert.Contains(Input.Player.Maps, map => map is { Category: 0, Enabled: true });
    }

    [Fact]
    public void AMouseTurnsTheViewNoFurtherWhileAThumbIsOnTheGamepad()
    {
        var alone = Turned();
        Game.Hands.Push(GamepadAxis.LeftY, 1);
        Step();
        Assert.Equal(alone, Turned());

        float Turned()
        {
            Game.Hands.Move(new(10, 0));
            Step();
            return Wishes.mouseX;
        }
    }

    [Fact]
    public void EveryStateHasItsMaps()
    {
        foreach (var state in Enum.GetValues<GameState>()) InputController.Instance.OnChangeGameState(state);
    }

    [Fact]
    public void AStickOnTheScreenWalksAndRuns()
    {
        var area = Canvas().Area("Stick").Spread();
        area.CatchesPointer = true;
        var stick = area.Object.Add(new BRStick());
        Step();
        var (centre, travel) = (new Vector2(500, 500), 2 * 113 / 3f);

        foreach (var (pull, speed, runs) in (ReadOnlySpan<(float, float, float)>)[(0.05f, 0, 0), (0.85f, 0.85f, 0), (0.95f, 0.95f, 1), (3, 1, 1)])
        {
            var finger = new PointerState(Interface.ToPixels(centre), Left: true);
            UiInput.Feed(finger);
            UiInput.Feed(finger with { Position = Interface.ToPixels(centre + new Vector2(80, 0)) });
            UiInput.Feed(finger with { Position = Interface.ToPixels(centre + new Vector2(pull * travel, 0)) });
            Assert.Equal(speed, VirtualControls.Axis("Horizontal"), 2);
            Assert.Equal(runs, VirtualControls.Axis("Run"));
            UiInput.Feed(finger with { Left = false });
        }
        Assert.Equal(0, VirtualControls.Axis("Horizontal"));
    }

    static Canvas Canvas() => Ui.Canvas("Touch");
}
