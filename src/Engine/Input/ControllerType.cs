namespace Quorin.Engine;

public enum ControllerType { Keyboard, Mouse, Joystick }
