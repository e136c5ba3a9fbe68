using System.Runtime.CompilerServices;

namespace Quorin.Tests;

/// <summary>Keeps the tests out of the data folder of whoever runs them.</summary>
static class TestData
{
    [ModuleInitializer]
    internal static void UseAFolderOfTheirOwn()
    {
        var folder = Directory.CreateTempSubdirectory("quorin-test-").FullName;
        Environment.SetEnvironmentVariable(Storage.FolderVariable, folder);
        AppDomain.CurrentDomain.ProcessExit += (_, _) =>
        {
            Storage.Close();
            Directory.Delete(folder, recursive: true);
        };
    }
}
