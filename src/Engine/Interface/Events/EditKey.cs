namespace Quorin.Engine;

/// <summary>Keys that work inside a text field.</summary>
public enum EditKey { Left, Right, Home, End, Backspace, Delete, SelectAll, Copy, Cut, Paste }
