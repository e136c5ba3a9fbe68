using System.Reflection;

namespace Quorin.Engine;

/// <summary>Finds and runs the methods marked <see cref="NetCallAttribute"/>.</summary>
static class NetCalls
{
    sealed class Handler(MethodInfo method, NetSender from)
    {
        readonly Type[] parameters = [.. method.GetParameters().Select(parameter => parameter.ParameterType)];
        readonly MethodInvoker invoker = MethodInvoker.Create(method);

        public MethodInfo Method => method;
        public NetSender From => from;
        bool TakesInfo => parameters is [.., var last] && last == typeof(NetInfo);

        public bool TryRun(Component target, object?[] arguments, NetInfo info)
        {
            if (arguments.Length != parameters.Length - (TakesInfo ? 1 : 0)) return false;

            var fitting = new object?[parameters.Length];
            if (TakesInfo) fitting[^1] = info;
            for (var i = 0; i < arguments.Length; i++)
                if (!NetValues.TryFit(arguments[i], parameters[i], out fitting[i]))
                    return false;

            invoker.Invoke(target, fitting.AsSpan());
            return true;
        }
    }

    static readonly Dictionary<Type, ILookup<string, Handler>> handlers = [];

    public static void Run(NetView view, string name, object?[] arguments, NetInfo info)
    {
        var found = false;
        foreach (var component in view.Object.Components.ToArray())
            foreach (var handler in HandlersOf(component.GetType())[name])
            {
                if (!handler.From.Allows(info.Sender, view))
                {
                    Log.Warning($"{info.Sender} may not call \"{name}\" of {view.Object}");
                    return;
                }
                if (!handler.TryRun(component, arguments, info)) continue;
                found = true;
                break;
            }
        if (!found) Log.Warning($"{view.Object} has no call \"{name}\" for {arguments.Length} such values");
    }

    static ILookup<string, Handler> HandlersOf(Type type) =>
        handlers.TryGetValue(type, out var known) ? known : handlers[type] = Marked(type).ToLookup(handler => handler.Method.Name);

    /// <summary>Private methods of base classes count, overridden ones only once.</summary>
    static IEnumerable<Handler> Marked(Type type)
    {
        const BindingFlags Own = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;
        var seen = new HashSet<MethodInfo>();
        for (var at = type; at is not null && at != typeof(Component); at = at.BaseType)
            foreach (var method in at.GetMethods(Own))
                if (method.GetCustomAttribute<NetCallAttribute>(inherit: true) is { } mark && seen.Add(method.GetBaseDefinition()))
                    yield return new Handler(method, mark.From);
    }
}
