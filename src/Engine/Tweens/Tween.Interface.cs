namespace Quorin.Engine;

public abstract partial class Tween
{
    public static TweenValue<float> Fade(FadeGroup group, float alpha, float seconds) =>
        Value(group, () => group.Alpha, v => group.Alpha = v, alpha, seconds);

    public static TweenValue<Colour> Tint(Image image, Colour tint, float seconds) =>
        Value(image, () => image.Tint, v => image.Tint = v, tint, seconds);

    public static TweenValue<Vector2> Shift(Element element, Vector2 offset, float seconds) =>
        Value(element, () => element.Offset, v => element.Offset = v, offset, seconds);
}
