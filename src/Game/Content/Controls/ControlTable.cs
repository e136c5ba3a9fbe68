using static Quorin.ActionIds;

namespace Quorin;

/// <summary>What the player can do, with the keys and buttons the game ships with.</summary>
public static class ControlTable
{
    const InputActionType Axis = InputActionType.Axis, Button = InputActionType.Button;

    /// <summary>Groups of actions that are switched on and off together. Players' own bindings are stored with their numbers.</summary>
    public const int Play = 0, General = 2, Windows = 3, Lists = 4, Bag = 5, Wardrobe = 8, Colours = 9, Settings = 12, Pages = 14, Saves = 16;

    public static IReadOnlyList<InputCategory> Categories { get; } =
    [
        new(Play, "Play", "Playing"), new(General, "General", "General"), new(Windows, "Windows", "Windows"), new(Lists, "Lists", "Lists"),
        new(Bag, "Bag", "Backpack and chests"), new(Wardrobe, "Wardrobe", "Wardrobe"), new(Colours, "Colours", "Colours"),
        new(Settings, "Settings", "Settings"), new(Pages, "Pages", "Pages"), new(Saves, "Saves", "Saved games"),
    ];

    public static IReadOnlyList<InputAction> Actions { get; } =
    [
        new(MoveHorizontal, "MoveHorizontal", Axis, Play, "Move sideways", "Right", "Left"),
        new(MoveVertical, "MoveVertical", Axis, Play, "Move", "Forward", "Back"),
        new(LookHorizontal, "LookHorizontal", Axis, General, "Look sideways", "Look right", "Look left"),
        new(LookVertical, "LookVertical", Axis, General, "Look up and down", "Look up", "Look down"),
        new(Jump, "Jump", Button, Play, "Jump"),
        new(Run, "Run", Button, Play, "Run"),
        new(Use, "Use", Button, Play, "Use"),
        new(Block, "Block", Button, Play, "Aim and block"),
        new(Reload, "Reload", Button, Play, "Reload"),
        new(Eat, "Eat", Button, Play, "Eat and heal"),
        new(RotateLeft, "RotateLeft", Button, Play, "Turn left"),
        new(RotateRight, "RotateRight", Button, Play, "Turn right"),
        new(NextSlot, "NextSlot", Button, Play, "Next slot"),
        new(PreviousSlot, "PreviousSlot", Button, Play, "Previous slot"),
        .. Enumerable.Range(0, 10).Select(i => new InputAction(FirstSlot + i, $"Slot{i + 1}", Button, Play, $"Slot {i + 1}")),
        new(Inventory, "Inventory", Button, Play, "Backpack"),
        new(Craft, "Craft", Button, Play, "Crafting"),
        new(Build, "Build", Button, Play, "Building"),
        new(Shop, "Shop", Button, Play, "Shop"),
        new(TextChat, "TextChat", Button, Play, "Chat"),
        new(ChangeView, "ChangeView", Button, Play, "Change view"),
        new(Fly, "Fly", Button, Play, "Fly"),
        new(HideHud, "HideHud", Button, Play, "Hide the display"),
        new(Cancel, "Cancel", Button, General, "Menu"),

        new(NavigateHorizontal, "UIHorizontal", Axis, Colours, "Choose sideways"),
        new(NavigateVertical, "UIVertical", Axis, Colours, "Choose"),
        new(Submit, "UISubmit", Button, Windows, "Confirm"),
        new(Back, "UICancel", Button, Windows, "Back"),
        new(NextEntry, "UINext", Button, Lists, "Next entry"),
        new(PreviousEntry, "UIPrevious", Button, Lists, "Previous entry"),
        new(ActionIds.Play, "UIPlay", Button, Saves, "Play"),
        new(Continue, "UIContinue", Button, Saves, "Continue"),
        new(ToHotbar, "UIToHotbar", Button, Bag, "Put into the hotbar"),
        new(ChangeSide, "UIChangeSide", Button, Bag, "Change side"),
        new(Drop, "UIDrop", Button, Bag, "Drop"),
        new(Rename, "UIRename", Button, Bag, "Rename"),
        new(CursorHorizontal, "UICursorHorizontal", Axis, Colours, "Colour sideways"),
        new(CursorVertical, "UICursorVertical", Axis, Colours, "Colour up and down"),
        new(ResetSettings, "UIReset", Button, Settings, "Reset"),
        new(PreviousPage, "UIPreviousPage", Button, Pages, "Previous page"),
        new(NextPage, "UINextPage", Button, Pages, "Next page"),
        new(CopyRoom, "UICopyRoom", Button, Saves, "Copy the room code"),
        new(Invite, "UIInvite", Button, Saves, "Invite"),
        new(ChangeColour, "UIChangeColour", Button, Wardrobe, "Change colour"),
        new(TurnHorizontal, "UITurnHorizontal", Axis, Wardrobe, "Turn sideways"),
        new(TurnVertical, "UITurnVertical", Axis, Wardrobe, "Turn"),
    ];

    public static IReadOnlyList<DefaultBinding> Bindings { get; } =
    [
        .. Hands(MoveHorizontal, Key.D, Key.Right), .. Hands(MoveHorizontal, AxisRange.Negative, Key.A, Key.Left),
        .. Hands(MoveVertical, Key.W, Key.Up), .. Hands(MoveVertical, AxisRange.Negative, Key.S, Key.Down),
        .. Hands(Jump, Key.Space), .. Hands(Run, Key.LeftShift), .. Hands(Use, MouseButton.Left, Key.E), .. Hands(Block, MouseButton.Right),
        .. Hands(Reload, Key.R), .. Hands(Eat, Key.F), .. Hands(RotateLeft, Key.Q), .. Hands(RotateRight, Key.T),
        .. Hands(NextSlot, InputElement.MouseWheelDown), .. Hands(PreviousSlot, InputElement.MouseWheelUp),
        .. Enumerable.Range(0, 9).Select(i => new DefaultBinding(Play, FirstSlot + i, Key.D1 + i)), new(Play, FirstSlot + 9, Key.D0),
        .. Hands(Inventory, Key.Tab, Key.I), .. Hands(Craft, Key.C), .. Hands(Build, Key.B), .. Hands(Shop, Key.P), .. Hands(TextChat, Key.Enter), .. Hands(ChangeView, Key.V), .. Hands(HideHud, Key.F2), .. Hands(Fly, Key.G),
        new(General, Cancel, Key.Escape),
        new(General, LookHorizontal, InputElement.MouseMotionX, AxisRange.Full), new(General, LookVertical, InputElement.MouseMotionY, AxisRange.Full),

        new(Play, MoveHorizontal, GamepadAxis.LeftX, AxisRange.Full), new(Play, MoveVertical, GamepadAxis.LeftY, AxisRange.Full),
        new(General, LookHorizontal, GamepadAxis.RightX, AxisRange.Full), new(General, LookVertical, GamepadAxis.RightY, AxisRange.Full),
        new(Play, Jump, GamepadButton.A), new(Play, Run, GamepadButton.LeftStick), new(Play, Use, GamepadAxis.RightTrigger), new(Play, Block, GamepadAxis.LeftTrigger),
        new(Play, Reload, GamepadButton.X), new(Play, Eat, GamepadButton.B), new(Play, RotateLeft, GamepadButton.DpadLeft), new(Play, RotateRight, GamepadButton.DpadRight),
        new(Play, NextSlot, GamepadButton.RightShoulder), new(Play, PreviousSlot, GamepadButton.LeftShoulder),
        new(Play, Inventory, GamepadButton.Y), new(Play, Craft, GamepadButton.DpadUp), new(Play, Build, GamepadButton.DpadDown),
        new(Play, ChangeView, GamepadButton.RightStick), new(Play, TextChat, GamepadButton.Back), new(General, Cancel, GamepadButton.Start),

        new(Windows, Submit, GamepadButton.A), new(Windows, Back, GamepadButton.B),
        new(Lists, NextEntry, GamepadButton.DpadDown), new(Lists, PreviousEntry, GamepadButton.DpadUp),
        new(Saves, ActionIds.Play, GamepadButton.Y), new(Saves, Continue, GamepadButton.X), new(Saves, CopyRoom, GamepadButton.LeftShoulder), new(Saves, Invite, GamepadButton.RightShoulder),
        new(Bag, ToHotbar, GamepadButton.X), new(Bag, ChangeSide, GamepadButton.RightShoulder), new(Bag, Drop, GamepadButton.RightStick), new(Bag, Rename, GamepadButton.LeftStick),
        new(Colours, NavigateHorizontal, GamepadAxis.LeftX, AxisRange.Full), new(Colours, NavigateVertical, GamepadAxis.LeftY, AxisRange.Full),
        new(Colours, CursorHorizontal, GamepadAxis.RightX, AxisRange.Full), new(Colours, CursorVertical, GamepadAxis.RightY, AxisRange.Full),
        new(Settings, ResetSettings, GamepadButton.Y),
        new(Pages, PreviousPage, GamepadButton.LeftShoulder), new(Pages, NextPage, GamepadButton.RightShoulder),
        new(Wardrobe, ChangeColour, GamepadButton.X), new(Wardrobe, TurnHorizontal, GamepadAxis.RightX, AxisRange.Full), new(Wardrobe, TurnVertical, GamepadAxis.RightY, AxisRange.Full),
    ];

    static IEnumerable<DefaultBinding> Hands(int action, params InputElement[] elements) => Hands(action, AxisRange.Positive, elements);

    static IEnumerable<DefaultBinding> Hands(int action, AxisRange range, params InputElement[] elements) =>
        elements.Select(element => new DefaultBinding(Play, action, element, range));
}
