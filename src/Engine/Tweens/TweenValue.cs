namespace Quorin.Engine;

/// <summary>Leads one value of a target to another.</summary>
public sealed class TweenValue<T> : Tween where T : struct
{
    readonly object target;
    readonly Func<T> get;
    readonly Action<T> set;
    readonly Func<T, T, float, T> mix;
    readonly Func<T, T, float> distance;
    readonly float pace;
    Func<float, float>? ease;
    bool isPaceSpeed;
    float? length;
    T from;
    T to;

    internal TweenValue(object target, Func<T> get, Action<T> set, T to, float seconds, Func<T, T, float, T> mix, Func<T, T, float> distance) =>
        (this.target, this.get, this.set, this.to, pace, this.mix, this.distance) = (target, get, set, to, seconds, mix, distance);

    internal override float Length => length ?? LengthFrom(get());
    private protected override bool HasTarget => target.IsAlive();

    /// <summary>The number given as seconds is a speed: units a second.</summary>
    public TweenValue<T> BySpeed()
    {
        isPaceSpeed = true;
        return this;
    }

    /// <summary>Without it a change by duration slows down towards its end, and one by speed is even.</summary>
    public TweenValue<T> Eased(Func<float, float> how)
    {
        ease = how;
        return this;
    }

    /// <summary>Goes on from the present value to another one.</summary>
    public void Aim(T newEnd)
    {
        to = newEnd;
        BeginAgain();
    }

    private protected override void Begin()
    {
        from = get();
        length = LengthFrom(from);
    }

    private protected override void Show(float time)
    {
        var share = time >= Length ? 1 : time / Length;
        set(share == 1 ? to : mix(from, to, (ease ?? (isPaceSpeed ? Ease.Linear : Ease.OutQuad))(share)));
    }

    internal override void KillIfAimedAt(object what)
    {
        if (ReferenceEquals(what, target)) Kill();
    }

    float LengthFrom(T start)
    {
        if (!isPaceSpeed) return MathF.Max(pace, 0);

        var way = distance(start, to);
        return way > 0 ? way / pace : 0;
    }
}
