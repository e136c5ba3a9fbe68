using System.Globalization;
using System.Text.RegularExpressions;

namespace Quorin.Engine;

/// <summary>One line of a play script, cut into words; quoted words keep their spaces.</summary>
sealed partial class PlayLine(int number, string source)
{
    readonly string source = source.Trim();

    public IReadOnlyList<PlayWord> Words { get; } =
        [.. Word().Matches(source).TakeWhile(m => !m.Value.StartsWith('#')).Select(m => new PlayWord(m.Value.Trim('"'), m.Value.StartsWith('"')))];

    public string Command => Words[0].Text;

    public string Text(int index) => index < Words.Count ? Words[index].Text : throw Error("something is missing");

    public float Number(int index) =>
        float.TryParse(Text(index), CultureInfo.InvariantCulture, out var value) ? value : throw Error($"\"{Text(index)}\" is not a number");

    /// <summary>A key, mouse button or gamepad button ("Gamepad A") by name; capitals and spaces do not matter.</summary>
    public InputElement Element(int index)
    {
        var name = Text(index).Replace(" ", "");
        foreach (var controller in Enum.GetValues<ControllerType>())
            foreach (var element in InputElement.Of(controller))
            {
                var full = (controller == ControllerType.Joystick ? "Gamepad" : "") + element.Name.Replace(" ", "");
                if (!element.IsAxis && full.Equals(name, StringComparison.OrdinalIgnoreCase)) return element;
            }
        throw Error($"there is no key or button \"{Text(index)}\"");
    }

    public PlayScriptException Error(string reason) => new($"line {number} ({source}): {reason}");

    public override string ToString() => source;

    [GeneratedRegex("\"[^\"]*\"|#.*|\\S+")]
    private static partial Regex Word();
}

readonly record struct PlayWord(string Text, bool IsQuoted);
