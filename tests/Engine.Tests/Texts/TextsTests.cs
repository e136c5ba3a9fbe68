namespace Quorin.Tests;

public sealed class TextsTests : IDisposable
{
    int changes;

    public TextsTests()
    {
        Texts.Clear();
        Texts.AddFile("""{"code":"en","name":"English","nativeName":"English","texts":{"Price":"{0} pearls, {1} left","Only":"English only"}}""");
        Texts.AddFile("""{"code":"ru","name":"Russian","nativeName":"Русский","texts":{"Price":"{0} жемчужин, осталось {1"}}""");
        Texts.Changed += Count;
    }

    public void Dispose()
    {
        Texts.Changed -= Count;
        Texts.Clear();
    }

    void Count() => changes++;

    [Fact]
    public void TextsAreFoundFilledAndReplacedByTheirKeysWhenMissing()
    {
        Assert.Equal("5 pearls, 0.5 left", Texts.Get("Price", 5, 0.5f));
        Assert.Equal("Nowhere/Key", Texts.Get("Nowhere/Key"));
        Assert.Equal("", Texts.Find("Nowhere/Key"));
    }

    [Fact]
    public void AnotherLanguageIsToldAndFallsBackToTheFirst()
    {
        Texts.Choose("ru");
        Texts.Choose("ru");
        Texts.Choose("nonsense");

        Assert.Equal(1, changes);
        Assert.Equal("Русский", Texts.Language.NativeName);
        Assert.Equal("English only", Texts.Get("Only"));
        Assert.Equal("{0} жемчужин, осталось {1", Texts.Get("Price", 5, 2));
        Assert.Equal("{0} pearls, {1} left", Texts.Find("Price", "en"));
    }

    [Fact]
    public void ThePseudoLanguageShowsKeys()
    {
        Assert.Equal(["en", "ru", "system-id"], Texts.Languages.Select(language => language.Code));
        Texts.Choose("system-id");
        Assert.Equal("Price", Texts.Get("Price", 1, 2));
    }
}
