namespace Quorin.Engine;

/// <summary>How a picture with a fill below 1 is cut off.</summary>
public enum FillDirection { Right, Left, Up, Down, Clockwise }
