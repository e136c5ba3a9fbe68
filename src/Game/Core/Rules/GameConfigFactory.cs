namespace Quorin;

public static class GameConfigFactory
{
    public enum GameType { None, Survival, Creative }

    public static GameConfig CreateDefaultConfig(GameType gameType) =>
        gameType == GameType.Survival ? new SurvivalGameConfig() : new CreativeGameConfig();
}
