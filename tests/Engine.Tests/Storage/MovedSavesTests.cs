namespace Quorin.Tests;

public sealed class MovedSavesTests
{
    [Fact]
    public void SavesBroughtFromAnotherMachineCanBeReadBesideOnesOwn()
    {
        using TemporaryFolder there = new(), here = new();
        var usual = Storage.Folder;
        try
        {
            Storage.Open(there.Path);
            Storage.Files.Save("Saves/0/world?encrypt=true", "from there");
            Storage.Open(here.Path);
            Storage.Files.Save("Saves/1/world?encrypt=true", "from here");
            foreach (var name in new[] { "0/world", "store.password" })
            {
                Directory.CreateDirectory(here.File("Saves/0"));
                File.Copy(there.File($"Saves/{name}"), here.File($"Saves/{name}"), overwrite: true);
            }

            for (var start = 0; start < 2; start++)
            {
                Storage.Open(here.Path);
                Assert.Equal(("from there", "from here"), (Storage.Files.Load<string>("Saves/0/world"), Storage.Files.Load<string>("Saves/1/world")));
            }
        }
        finally
        {
            Storage.Open(usual);
        }
    }
}
