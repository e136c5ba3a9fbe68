namespace Quorin.Engine;

/// <summary>What can be said about every tween, in one chain.</summary>
public static class TweenOptions
{
    /// <summary>Runs in the frame that made the tween, before the target's first value is read.</summary>
    public static T OnStart<T>(this T tween, Action call) where T : Tween
    {
        tween.Started += call;
        return tween;
    }

    public static T OnUpdate<T>(this T tween, Action call) where T : Tween
    {
        tween.Updated += call;
        return tween;
    }

    public static T OnComplete<T>(this T tween, Action call) where T : Tween
    {
        tween.Completed += call;
        return tween;
    }

    /// <summary>Runs exactly once, after a natural end as after an early one.</summary>
    public static T OnKill<T>(this T tween, Action call) where T : Tween
    {
        tween.Killed += call;
        return tween;
    }

    public static T Unscaled<T>(this T tween) where T : Tween
    {
        tween.IgnoresTimeScale = true;
        return tween;
    }

    /// <summary>Without callbacks it ends with its owner, and its id is the owner's.</summary>
    public static T OwnedBy<T>(this T tween, object? owner, string? id = null) where T : Tween
    {
        tween.BelongTo(owner, id);
        return tween;
    }
}
