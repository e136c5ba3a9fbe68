using System.Globalization;

namespace Quorin.Engine;

/// <summary>Reads &lt;color&gt;, &lt;size&gt;, &lt;i&gt;, &lt;br&gt; and &lt;sprite="set" index=N tint=1&gt;. What is no tag stays text.</summary>
public static class Markup
{
    public static List<MarkupPiece> Parse(string text)
    {
        var pieces = new List<MarkupPiece>();
        var colours = new Stack<Colour?>();
        var sizes = new Stack<float?>();
        var italics = 0;
        var from = 0;
        for (var open = text.IndexOf('<'); open >= 0; open = text.IndexOf('<', open + 1))
        {
            var close = text.IndexOf('>', open);
            if (close < 0) break;

            var tag = text[(open + 1)..close];
            var piece = Style("");
            if (!Apply(tag)) continue;

            if (open > from) pieces.Add(piece with { Text = text[from..open] });
            if (Picture(tag) is { } picture) pieces.Add(picture);
            if (tag == "br") pieces.Add(Style("\n"));
            from = close + 1;
            open = close;
        }
        if (from < text.Length) pieces.Add(Style(text[from..]));
        return pieces;

        MarkupPiece Style(string part) => new(part, colours.TryPeek(out var c) ? c : null, sizes.TryPeek(out var s) ? s : null, italics > 0);

        bool Apply(string tag)
        {
            switch (tag)
            {
                case "i": italics++; return true;
                case "/i": italics = Math.Max(0, italics - 1); return true;
                case "/color": colours.TryPop(out _); return true;
                case "/size": sizes.TryPop(out _); return true;
                case "br": return true;
            }
            if (Value(tag, "color") is { } colour && TryColour(colour, out var parsed))
            {
                colours.Push(parsed);
                return true;
            }
            if (Value(tag, "size") is { } size && float.TryParse(size, CultureInfo.InvariantCulture, out var points) && points is > 0 and < 1000)
            {
                sizes.Push(points);
                return true;
            }
            return Value(tag, "sprite") is not null;
        }

        MarkupPiece? Picture(string tag) => Value(tag, "sprite") is not { } set ? null : Style("") with
        {
            Sprite = SpriteSet.Find(set, int.TryParse(Value(tag, "index"), CultureInfo.InvariantCulture, out var index) ? index : 0) ?? Sprite.Empty,
            IsTinted = Value(tag, "tint") == "1",
        };
    }

    /// <summary>The text without its tags.</summary>
    public static string Strip(string text) => string.Concat(Parse(text).Select(static p => p.Text));

    static string? Value(string tag, string name)
    {
        foreach (var part in tag.Split(' ', StringSplitOptions.RemoveEmptyEntries))
            if (part.StartsWith(name, StringComparison.Ordinal) && part.Length > name.Length && part[name.Length] == '=')
                return part[(name.Length + 1)..].Trim('"');
        return null;
    }

    static bool TryColour(string text, out Colour colour)
    {
        colour = text switch
        {
            "red" => Theme.Bad,
            "green" => Theme.Good,
            "orange" => Theme.Accent,
            "yellow" => Colour.Hex("F4D35E"),
            "blue" => Theme.Sea,
            "white" => Colour.White,
            "black" => Colour.Black,
            _ => Colour.Clear,
        };
        return colour != Colour.Clear || Colour.TryHex(text, out colour);
    }
}
