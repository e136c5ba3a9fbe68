using System.Diagnostics.CodeAnalysis;

namespace Quorin.Engine;

public static class LiveObjectExtensions
{
    /// <summary>For <c>?.</c> and <c>??</c>, which do not see that an object was destroyed.</summary>
    public static T? OrNull<T>(this T? target) where T : class => target is LiveObject { IsDestroyed: true } ? null : target;

    public static bool IsAlive([NotNullWhen(true)] this object? target) => target is not (null or LiveObject { IsDestroyed: true });
}
