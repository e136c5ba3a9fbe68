namespace Quorin.Engine;

/// <summary>A row of the bindings the game ships with.</summary>
public readonly record struct DefaultBinding(int Category, int ActionId, InputElement Element, AxisRange Range = AxisRange.Positive);
