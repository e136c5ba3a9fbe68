namespace Quorin;

/// <summary>Not worn, tried on before it is paid for, or worn.</summary>
public enum SelectionState { None, Preview, Selected }
