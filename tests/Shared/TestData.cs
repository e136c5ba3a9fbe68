using System.Runtime.CompilerServices;

namespace Quorin.Tests;

/// <summary>Keeps the tests out of the data folder of whoever runs them.</summary>
static class TestData
{
    [ModuleInitializer]
    internal static void UseAFolderOfTheirOwn()
    {
        // Peers load this assembly again.
        if (Environment.GetEnvironmentVariable(Storage.FolderVariable) is not null) return;

        var folder = Path.Combine(Path.GetTempPath(), $"quorin-test-{Environment.ProcessId}");
        Environment.SetEnvironmentVariable(Storage.FolderVariable, folder);
        AppDomain.CurrentDomain.ProcessExit += (_, _) =>
        {
            Storage.Close();
            if (Directory.Exists(folder)) Directory.Delete(folder, recursive: true);
        };
    }
}
