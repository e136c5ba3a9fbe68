using static Quorin.AchievementType;

namespace Quorin.Tests;

public sealed class StatisticsTests
{
    static StatsManager Stats => StatsManager.Instance;

    [Fact]
    public void DeedsAreHonouredAndRemembered()
    {
        using var game = Playthrough.Start();
        var services = Platform.GameServices;
        try
        {
            var honours = new Honours();
            Platform.GameServices = honours;
            foreach (var (id, count, earned) in new (StatisticsId, int, AchievementType[])[]
            {
                (StatisticsId.FishCatch, 4, []), (StatisticsId.FishCatch, 30, [FISHERMAN]), (StatisticsId.LevelReached, 25, [ENLIGHTENED]),
                (StatisticsId.DaysSurvived, 24, [BEGINNER]), (StatisticsId.DaysSurvived, 60, [MASTER_SURVIVOR, ADVANCED, BEGINNER]),
                (StatisticsId.ItemCreated, 99, [MAKER, CRAFTSMAN]), (StatisticsId.LootedTransportCargo, 9, []),
                (StatisticsId.LootedTransportCargo, 10, [LOOT_TRANSPORT_CARGO_10]), (StatisticsId.SharkKilled, 1, [KILLER_HUNTER]), (StatisticsId.None, 9, []),
            })
            {
                honours.Given.Clear();
                Stats.UpdateStat(id, count);
                Assert.Equal(earned.Select(static name => name.ToString()), honours.Given);
            }
            z_SaveStore.SaveDataAll();
            game.Crash();
            Assert.Equal((30, 99, 0), (Stats.GetValue(StatisticsId.FishCatch), Stats.GetValue(StatisticsId.ItemCreated), Stats.GetValue(StatisticsId.BuyTrades)));
            Stats.AddStat(StatisticsId.FishCatch, -5);
            Assert.Equal(25, Stats.GetValue(StatisticsId.FishCatch));
        }
        finally
        {
            Platform.GameServices = services;
        }
    }

    sealed class Honours : IGameServices
    {
        public List<string> Given { get; } = [];
        public bool IsSignedIn => false;
        public IReadOnlyCollection<string> Achievements => Given;
        public void SignIn(Action<bool> done) => done(false);
        public void Unlock(string achievement) => Given.Add(achievement);
        public void ResetAchievements() { }
        public void PostScore(string board, long score) { }
        public void ShowAchievements() { }
        public void ShowScores() { }
        public void Copy(string key, string text) { }
    }
}
