namespace Quorin.Tests;

public sealed class MarkupTests : InterfaceTest
{
    [Fact]
    public void TagsStyleTheTextBetweenThem()
    {
        var set = new[] { Icons.Tick, Icons.Star };
        SpriteSet.Register("signs", set);
        var pieces = Markup.Parse("a<color=#FF0000>b<size=44.3>c</size></color><i>d</i><br><sprite=\"signs\" index=\"1\" tint=1>");

        Assert.Equal(
        [
            new("a"), new("b", new Colour(1, 0, 0)), new("c", new Colour(1, 0, 0), 44.3f), new("d", IsItalic: true), new("\n"),
            new("", Sprite: set[1], IsTinted: true),
        ], pieces);
    }

    [Theory]
    [InlineData("1 < 2 > 0")]
    [InlineData("<hello>")]
    [InlineData("<color=nothing>")]
    [InlineData("<size=-5>")]
    [InlineData("<")]
    public void WhatIsNoTagStaysText(string text) => Assert.Equal(text, Markup.Strip(text));

    [Fact]
    public void PlainLabelsShowTagsAsTyped()
    {
        var label = Canvas.Text("<size=900>Bob</size>").Sized(900, 50);
        label.Plain = true;
        Interface.LayoutNow();
        Assert.Equal("<size=900>Bob</size>", string.Concat(label.Layout.Spans.Select(s => s.Text)));
    }

    [Fact]
    public void TextThatDoesNotFitGetsSmallerAndThenAnEllipsis()
    {
        var label = Canvas.Text("Unterwasserwelt").Sized(150, 40);
        (label.Wraps, label.SmallestSize) = (false, 18);
        Interface.LayoutNow();
        Assert.InRange(label.Layout.Spans[0].Size, 18, 25);

        label.Wide(60);
        Interface.LayoutNow();
        Assert.EndsWith("…", label.Layout.Spans[0].Text);
        Assert.True(label.Layout.Width <= 61);

        (label.Wraps, label.TextSize) = (true, 20);
        Interface.LayoutNow();
        Assert.Equal(18, label.Layout.Spans[0].Size);
    }

    [Fact]
    public void LinesBreakAtSpacesAndInsideEndlessWords()
    {
        Assert.Equal(["one ", "two ", "three"], Lines("one two three", 60));
        Assert.Equal("Aaaaaaaaaaaaaaaaaaaaaa", string.Concat(Lines("Aaaaaaaaaaaaaaaaaaaaaa", 60)));
        Assert.True(Lines("Aaaaaaaaaaaaaaaaaaaaaa", 60).Length > 3);

        static string[] Lines(string text, float width) =>
            [.. new TextLayout([new(text)], new(20, FontWeight.Regular, TextAlign.Left, true, 1.2f), width).Spans.Select(s => s.Text)];
    }

    [Fact]
    public void ALongWordIsSetSmallerBeforeItIsBroken()
    {
        var label = Canvas.Text("Short enormously", 20).Sized(100, 60);
        label.Wraps = true;
        Interface.LayoutNow();
        Assert.Equal(["Short ", "enormously"], label.Layout.Spans.Select(static span => span.Text));
        Assert.InRange(label.Layout.Spans[0].Size, 14, 19.9f);
    }

    [Fact]
    public void LabelsFollowTheLanguage()
    {
        Texts.Add(new("en", "English", "English"), [new("Sea/Depth", "{0} m deep")]);
        Texts.Add(new("ru", "Russian", "Русский"), [new("Sea/Depth", "Глубина {0} м")]);
        try
        {
            var label = Canvas.Label("Sea/Depth");
            label.SetKey("Sea/Depth", 7);
            Assert.Equal("7 m deep", label.Text);
            Texts.Choose("ru");
            Assert.Equal("Глубина 7 м", label.Text);
        }
        finally
        {
            Texts.Clear();
        }
    }
}
