namespace Quorin.Engine;

public readonly record struct TextFormat(float Size, FontWeight Weight, TextAlign Align, bool Wraps, float LineHeight);
