namespace Quorin.Engine;

/// <summary>How a control looks while it rests, is pointed at, is held, and is chosen; an unusable one is paler.</summary>
public sealed record ControlLook(BoxStyle Normal, BoxStyle Hover, BoxStyle Pressed, BoxStyle Chosen);
