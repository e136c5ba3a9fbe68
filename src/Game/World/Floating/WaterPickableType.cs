namespace Quorin;

/// <summary>Everything that floats and can be picked up.</summary>
public enum WaterPickableType { None, Barrel, Box, Planks, Rags, Straw, AiplaneDrop, TraulerDrop, DroppedBox, SharkProp, Key }
