using System.Reflection;
using System.Runtime.Loader;

namespace Quorin.Tests;

/// <summary>Loads our own assemblies anew, so that every peer has statics of its own. The framework and xunit are shared.</summary>
sealed class PeerContext(string name) : AssemblyLoadContext(name, isCollectible: true)
{
    readonly AssemblyDependencyResolver resolver = new(typeof(PeerContext).Assembly.Location);

    protected override Assembly? Load(AssemblyName assembly)
    {
        if (assembly.Name!.StartsWith("xunit", StringComparison.Ordinal)) return null;
        return resolver.ResolveAssemblyToPath(assembly) is { } path ? LoadFromAssemblyPath(path) : null;
    }

    protected override nint LoadUnmanagedDll(string library) =>
        resolver.ResolveUnmanagedDllToPath(library) is { } path ? LoadUnmanagedDllFromPath(path) : 0;
}
