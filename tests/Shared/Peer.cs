using System.Reflection;

namespace Quorin.Tests;

/// <summary>
/// One copy of the program beside others in the same process. Code given to it runs on its side: lambdas may capture nothing,
/// and only values of the framework's own types go in and out.
/// </summary>
public sealed class Peer : IDisposable
{
    readonly PeerContext context;
    readonly Assembly tests;
    readonly Dictionary<MethodInfo, (MethodBase Method, object? Target)> known = [];
    readonly List<string> faults = [];
    readonly string folder = Directory.CreateTempSubdirectory("quorin-peer-").FullName;
    readonly Action<float> frame;

    public Peer(string name, string settings = "{}")
    {
        Name = name;
        context = new(name);
        tests = context.LoadFromAssemblyPath(typeof(Peer).Assembly.Location);
        File.WriteAllText(Path.Combine(folder, Settings.FileName), settings);
        frame = Get(static () => (Action<float>)GameLoop.Frame);
        Do(static (folder, report) =>
        {
            Log.Written += entry =>
            {
                if (entry.Kind is LogKind.Exception or LogKind.Error or LogKind.Assert) report($"{entry.Message}\n{entry.Stack}");
            };
            Storage.Open(folder);
        }, folder, (Action<string>)faults.Add);
    }

    public string Name { get; }

    /// <summary>Errors and exceptions that the peer has logged.</summary>
    public IReadOnlyList<string> Faults => faults;

    public void Frame(float seconds = 0.02f) => frame(seconds);

    public void Do(Action code) => Run(code);
    public void Do<A>(Action<A> code, A a) => Run(code, a);
    public void Do<A, B>(Action<A, B> code, A a, B b) => Run(code, a, b);
    public T Get<T>(Func<T> code) => (T)Run(code)!;
    public T Get<A, T>(Func<A, T> code, A a) => (T)Run(code, a)!;
    public T Get<A, B, T>(Func<A, B, T> code, A a, B b) => (T)Run(code, a, b)!;

    object? Run(Delegate code, params object?[] arguments)
    {
        if (!known.TryGetValue(code.Method, out var own)) own = known[code.Method] = Translate(code.Method);
        return own.Method.Invoke(own.Target, BindingFlags.DoNotWrapExceptions, null, arguments, null);
    }

    /// <summary>The same method in the peer's copy of the test assembly.</summary>
    (MethodBase, object?) Translate(MethodInfo method)
    {
        if (method.Module.Assembly != typeof(Peer).Assembly) throw new ArgumentException("the code must be written in the test project");
        var own = tests.ManifestModule.ResolveMethod(method.MetadataToken)!;
        if (own.IsStatic) return (own, null);

        var type = own.DeclaringType!;
        if (type.GetFields(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic).Length > 0)
            throw new ArgumentException("the code captures something of the test's side; pass it as a value");
        return (own, Activator.CreateInstance(type, nonPublic: true));
    }

    public void Dispose()
    {
        Do(static () =>
        {
            Net.Shutdown();
            Storage.Close();
        });
        context.Unload();
        Directory.Delete(folder, recursive: true);
    }
}
