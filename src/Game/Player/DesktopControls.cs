namespace Quorin;

/// <summary>Lets keyboard, mouse and gamepad work the same virtual controls as the buttons on the screen.</summary>
[FrameOrder(-100)]
public sealed class DesktopControls : Component
{
    const float StickLookPerSecond = 900;

    /// <summary>One mouse button serves every tool: it works whichever of these buttons is shown.</summary>
    static readonly (int Action, string[] Buttons)[] table =
    [
        (ActionIds.Use, ["Action", "Hook", "Bait", "Chop", "StartFishing", "FinishFishing", "Shoot"]),
        (ActionIds.Block, ["Block", "CancelAction"]),
        (ActionIds.Jump, ["Jump"]),
        (ActionIds.Eat, ["Eat"]),
        (ActionIds.Reload, ["Reload", "SwitchArrow"]),
        (ActionIds.RotateLeft, ["RotateLeft"]),
        (ActionIds.RotateRight, ["RotateRight"]),
        (ActionIds.Inventory, ["InventoryMenu"]),
        (ActionIds.Craft, ["Craft"]),
        (ActionIds.Build, ["Building"]),
        (ActionIds.TextChat, ["TextChat"]),
        (ActionIds.ChangeView, ["ChangeCameraView"]),
        (ActionIds.Cancel, ["Cancel"]),
    ];

    readonly HashSet<string> pressed = [];

    /// <summary>Whether the button of this name is on offer; the HUD answers.</summary>
    public Predicate<string> IsOffered { get; set; } = _ => true;

    protected override void OnFrame()
    {
        if (UiInput.IsTyping)
        {
            OnDisabled();
            return;
        }
        foreach (var (action, buttons) in table) Feed(action, buttons);

        var player = Input.Player;
        VirtualControls.SetAxis("Horizontal", Math.Clamp(player.Axis(ActionIds.MoveHorizontal), -1, 1));
        VirtualControls.SetAxis("Vertical", Math.Clamp(player.Axis(ActionIds.MoveVertical), -1, 1));
        VirtualControls.SetAxis("Run", player.Held(ActionIds.Run) ? 1 : 0);
        // A mouse tells how far it moved, a stick how fast it wants to.
        var scale = player.LastActive == ControllerType.Joystick ? StickLookPerSecond * Time.UnscaledDelta : 1;
        VirtualControls.SetAxis("Mouse X", player.Axis(ActionIds.LookHorizontal) * scale);
        VirtualControls.SetAxis("Mouse Y", player.Axis(ActionIds.LookVertical) * scale);
    }

    protected override void OnDisabled()
    {
        foreach (var button in pressed) VirtualControls.Reset(button);
        pressed.Clear();
        foreach (var axis in (string[])["Horizontal", "Vertical", "Run", "Mouse X", "Mouse Y"]) VirtualControls.SetAxis(axis, 0);
    }

    void Feed(int action, string[] buttons)
    {
        if (Input.Player.Down(action))
            foreach (var button in buttons)
                if (IsOffered(button) && pressed.Add(button)) VirtualControls.Press(button);

        if (!Input.Player.Held(action))
            foreach (var button in buttons)
                if (pressed.Remove(button)) VirtualControls.Release(button);
    }
}
