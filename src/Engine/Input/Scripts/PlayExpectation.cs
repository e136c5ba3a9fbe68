using System.Globalization;

namespace Quorin.Engine;

/// <summary>The test behind an "expect" line: a text on the screen, or a fact about the game.</summary>
sealed class PlayExpectation
{
    readonly IPlayStage stage;
    readonly string subject, relation = "is", value = "";
    readonly bool isText, isWanted;

    public PlayExpectation(PlayLine line, IPlayStage stage)
    {
        this.stage = stage;
        isWanted = !(line.Text(1) == "no" && !line.Words[1].IsQuoted);
        var first = isWanted ? 1 : 2;
        subject = line.Text(first);
        isText = line.Words[first].IsQuoted;
        if (isText) return;

        var hasRelation = line.Text(first + 1) is "<" or ">" or "is";
        if (hasRelation) relation = line.Text(first + 1);
        value = line.Text(hasRelation ? first + 2 : first + 1);
    }

    public bool IsMet => (isText ? stage.FindText(subject) is not null : Matches(stage.Fact(subject))) == isWanted;

    public string Complaint => isText
        ? $"\"{subject}\" is {(isWanted ? "not" : "still")} on the screen"
        : $"{subject} is {stage.Fact(subject) ?? "unknown"}";

    bool Matches(string? actual) => relation switch
    {
        "is" => string.Equals(actual, value, StringComparison.OrdinalIgnoreCase),
        "<" => Number(actual) < Number(value),
        _ => Number(actual) > Number(value),
    };

    static float Number(string? text) => float.TryParse(text, CultureInfo.InvariantCulture, out var number) ? number : float.NaN;
}
