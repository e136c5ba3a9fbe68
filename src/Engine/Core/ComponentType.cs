using System.Collections.Concurrent;
using System.Reflection;

namespace Quorin.Engine;

/// <summary>What the engine must know about a component class: which callbacks it overrides and its order.</summary>
sealed record ComponentType(int Order, bool HasFrame, bool HasLateFrame, bool HasPhysicsStep, bool HearsTriggers)
{
    static readonly ConcurrentDictionary<Type, ComponentType> known = new();

    public static ComponentType Of(Type type) => known.GetOrAdd(type, static t => new ComponentType(
        t.GetCustomAttribute<FrameOrderAttribute>(true)?.Order ?? 0,
        Overrides(t, nameof(Component.OnFrame)),
        Overrides(t, nameof(Component.OnLateFrame)),
        Overrides(t, nameof(Component.OnPhysicsStep)),
        Overrides(t, nameof(Component.OnTriggerEnter), typeof(Collider))
            || Overrides(t, nameof(Component.OnTriggerStay), typeof(Collider))
            || Overrides(t, nameof(Component.OnTriggerExit), typeof(Collider))));

    static bool Overrides(Type type, string callback, params Type[] parameters) =>
        type.GetMethod(callback, BindingFlags.Instance | BindingFlags.NonPublic | BindingFlags.Public, parameters)!.DeclaringType != typeof(Component);
}
