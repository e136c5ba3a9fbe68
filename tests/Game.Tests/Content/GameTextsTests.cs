using System.Text.RegularExpressions;

namespace Quorin.Tests;

public sealed partial class GameTextsTests : IDisposable
{
    public GameTextsTests()
    {
        Texts.Clear();
        GameTexts.Load();
    }

    public void Dispose() => Texts.Clear();

    [Fact]
    public void EverythingHasItsTextInBothLanguages()
    {
        var keys = File.ReadAllLines(Path.Combine(AppContext.BaseDirectory, "Content", "text-keys.txt")).Where(line => line != "")
            .Concat(ItemTable.All.Select(item => item.localizedKey));
        Assert.DoesNotContain(keys, key => Texts.Find(key, "en") == "");
        Assert.DoesNotContain(keys, key => Texts.Find(key, "ru") == Texts.Find(key, "en") && Texts.Find(key, "en").Any(char.IsLetter));
    }

    [Fact]
    public void TranslationsKeepTheirPlaceholders()
    {
        var keys = File.ReadAllLines(Path.Combine(AppContext.BaseDirectory, "Content", "text-keys.txt"));
        Assert.All(keys, key => Assert.Equal(Placeholders(Texts.Find(key, "en")), Placeholders(Texts.Find(key, "ru"))));
    }

    [Fact]
    public void ALockedRecipeSaysFromWhichLevelItOpens() =>
        Assert.Equal("From level 7", new CraftReceipt
        {
            output = ItemTable.Get(ItemType.Bow), minLevelRequired = 7, descriptionMessageType = UnlockDescriptionMessageType.MinLevel,
        }.GetLocalizedReceiptDescription());

    static IEnumerable<string> Placeholders(string text) => Placeholder().Matches(text).Select(match => match.Value).Order();

    [GeneratedRegex(@"\{\d\}")]
    private static partial Regex Placeholder();
}
