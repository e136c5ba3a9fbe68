using Newtonsoft.Json.Linq;

namespace Quorin.Tests;

public class GameConfigTests
{
    [Theory]
    [InlineData(GameConfigFactory.GameType.Survival, "3 3 2 3 1 1 2 2 3 True False 2 False False")]
    [InlineData(GameConfigFactory.GameType.Creative, "3 3 2 3 1 3 4 0 1 False True 0 False True")]
    [InlineData(GameConfigFactory.GameType.None, "3 3 2 3 1 3 4 0 1 False True 0 False True")]
    public void PresetsHaveTheirRulesInFileOrder(GameConfigFactory.GameType type, string rules)
    {
        var copy = new GameConfig(GameConfigFactory.CreateDefaultConfig(type));

        Assert.Equal(rules, string.Join(' ', JObject.Parse(Json.Write(copy)).Values().Select(value => value.ToString())));
    }

    [Fact]
    public void ItsTextNamesEveryRule()
    {
        var lines = new GameConfig().ToString().Split("\r\n");

        Assert.Equal(14, lines.Length);
        Assert.Equal(("WeatherCloudness : None", "IsCreativeMode : False"), (lines[0], lines[^1]));
    }
}
