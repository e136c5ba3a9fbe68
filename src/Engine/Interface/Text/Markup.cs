namespace Quorin.Engine;

/// <summary>Reads &lt;color&gt;, &lt;size&gt;, &lt;i&gt;, &lt;br&gt; and &lt;sprite="set" index=N tint=1&gt;. What is no tag stays text.</summary>
public static class Markup
{
    public static List<MarkupPiece> Parse(string text) => new MarkupReader().Read(text);

    /// <summary>The text without its tags.</summary>
    public static string Strip(string text) => string.Concat(Parse(text).Select(static p => p.Text));
}
