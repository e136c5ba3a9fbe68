namespace Quorin.Tests;

public sealed class ListTests : InterfaceTest
{
    [Fact]
    public void AChosenRowComesToTheMiddleAsFarAsTheListGoes()
    {
        var scroll = Engine.Ui.Canvas("List").Scroll(gap: 0).Sized(300, 200);
        var rows = Enumerable.Range(0, 20).Select(i => scroll.Content.PlainButton($"{i}").Element).ToList();
        Frames(1);

        scroll.ScrollToCeneter(rows[10]);
        Frames(1);
        Assert.Equal(scroll.Element.Bounds.Centre.Y, rows[10].Bounds.Centre.Y, 0.5f);

        scroll.ScrollToCeneter(rows[^1]);
        Assert.Equal(0, scroll.Position, 0.001f);
        Frames(1);
        scroll.ScrollToCeneter(rows[0]);
        Assert.Equal(1, scroll.Position, 0.001f);
    }

    [Fact]
    public void AShortListStaysWhereItIs()
    {
        var scroll = Engine.Ui.Canvas("List").Scroll(gap: 0).Sized(300, 900);
        var row = scroll.Content.PlainButton("only").Element;
        Frames(1);

        scroll.ScrollToCeneter(row);

        Assert.Equal(1, scroll.Position);
    }
}
