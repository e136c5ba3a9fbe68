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
    public void WhatTheGameNamesHasAText()
    {
        var named = File.ReadAllLines(Path.Combine(AppContext.BaseDirectory, "text-keys.txt"));
        var items = ItemTable.All.Select(static item => item.localizedKey);
        var deaths = WeaponTable.All.SelectMany(static weapon => weapon.Hits).Select(static hit => $"DeadWindow/By/{hit.Type}");
        Assert.Empty(named.Concat(items).Concat(deaths).Except(Read("en").Keys));
    }

    [Fact]
    public void RussianIsCompleteAndKeepsThePlaceholders()
    {
        var (english, russian) = (Read("en"), Read("ru"));
        Assert.Equal(english.Keys.Order(), russian.Keys.Order());
        Assert.All(english, text => Assert.Equal(Placeholders(text.Value), Placeholders(russian[text.Key])));
    }

    [Fact]
    public void ALockedRecipeSaysFromWhichLevelItOpens() =>
        Assert.Equal("From level 7", new CraftReceipt
        {
            output = ItemTable.Get(ItemType.Bow), minLevelRequired = 7, descriptionMessageType = UnlockDescriptionMessageType.MinLevel,
        }.GetLocalizedReceiptDescription());

    [Theory, InlineData("en"), InlineData("ru")]
    public void ABlueprintIsNamedAfterWhatItTeaches(string language)
    {
        var texts = Read(language);
        var drafts = texts.Keys.Where(static key => key.StartsWith("Items/Draft", StringComparison.Ordinal));
        Assert.All(drafts, key => Assert.Equal(NameIn(texts[key.Replace("Draft", "")]), NameIn(texts[key]), ignoreCase: true));

        static string NameIn(string text) => text.Split(": ")[^1];
    }

    static Dictionary<string, string> Read(string language) => new(GameTexts.Read(language));

    static IEnumerable<string> Placeholders(string text) => Placeholder().Matches(text).Select(match => match.Value).Distinct().Order();

    [GeneratedRegex(@"\{\d\}")]
    private static partial Regex Placeholder();
}
