namespace Quorin.Tests;

public sealed class LinkLineTests
{
    [Fact]
    public void ASecondStartHandsItsLinksToTheGameThatRuns()
    {
        var line = new LinkLine(Storage.Folder);
        Assert.False(line.HandOver("quorin://a"));

        List<string> opened = [];
        line.Listen(opened.Add);
        foreach (var link in new[] { "quorin://first", "quorin://second" })
        {
            Assert.True(SpinWait.SpinUntil(() => line.HandOver(link), 5000));
            SpinWait.SpinUntil(() => { GameLoop.Frame(0.02f); return opened.Contains(link); }, 5000);
        }
        Assert.Equal(["quorin://first", "quorin://second"], opened);
    }
}
