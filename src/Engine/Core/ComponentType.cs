using System.Collections.Concurrent;
using System.Reflection;

namespace Quorin.Engine;

/// <summary>What the loop must know about a component class: which frame callbacks it overrides and its order.</summary>
sealed record ComponentType(int Order, bool HasFrame, bool HasLateFrame, bool HasPhysicsStep)
{
    static readonly ConcurrentDictionary<Type, ComponentType> known = new();

    public static ComponentType Of(Type type) => known.GetOrAdd(type, static t => new ComponentType(
        t.GetCustomAttribute<FrameOrderAttribute>(true)?.Order ?? 0,
        Overrides(t, nameof(Component.OnFrame)),
        Overrides(t, nameof(Component.OnLateFrame)),
        Overrides(t, nameof(Component.OnPhysicsStep))));

    static bool Overrides(Type type, string callback) =>
        type.GetMethod(callback, BindingFlags.Instance | BindingFlags.NonPublic | BindingFlags.Public, [])!.DeclaringType != typeof(Component);
}
