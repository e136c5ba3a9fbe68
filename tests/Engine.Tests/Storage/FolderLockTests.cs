namespace Quorin.Tests;

public sealed class FolderLockTests
{
    [Fact]
    public void AFolderHasOneGameAtATime()
    {
        var folder = Directory.CreateTempSubdirectory().FullName;
        using (var first = FolderLock.TryTake(folder))
        {
            Assert.NotNull(first);
            Assert.Null(FolderLock.TryTake(folder));
        }
        FolderLock.TryTake(folder)!.Dispose();
        Directory.Delete(folder, recursive: true);
    }
}
