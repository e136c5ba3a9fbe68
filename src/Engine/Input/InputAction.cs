namespace Quorin.Engine;

public enum InputActionType { Axis, Button }

/// <summary>The directions of an axis that a binding, or a row of the controls page, stands for. Button actions always use Positive.</summary>
public enum AxisRange { Full, Positive, Negative }

/// <summary>Something the player can do with a device. Titles are text keys.</summary>
public sealed record InputAction(int Id, string Name, InputActionType Type, int Category, string Title, string PositiveTitle = "", string NegativeTitle = "");

public sealed record InputCategory(int Id, string Name, string Title);
