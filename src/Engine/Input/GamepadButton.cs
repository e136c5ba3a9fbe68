namespace Quorin.Engine;

public enum GamepadButton
{
    DpadUp = 1, DpadRight, DpadDown, DpadLeft,
    Y, B, A, X,
    LeftShoulder, LeftTrigger, RightShoulder, RightTrigger,
    Back, Guide, Start, LeftStick, RightStick,
}

public enum GamepadAxis { LeftX, LeftY, RightX, RightY, LeftTrigger, RightTrigger }
