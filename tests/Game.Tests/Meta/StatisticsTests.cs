using static Quorin.AchievementType;

namespace Quorin.Tests;

public sealed class StatisticsTests
{
    static StatsManager Stats => StatsManager.Instance;

    [Fact]
    public void DeedsAreHonouredAndRemembered()
    {
        using var game = Playthrough.Start();
        var honours = GameServicesManager.Instance.Object.Get<DesktopSocialManager>()!;
        foreach (var (id, count, earned) in new (StatisticsId, int, AchievementType[])[]
        {
            (StatisticsId.FishCatch, 4, []), (StatisticsId.FishCatch, 30, [FISHERMAN]), (StatisticsId.LevelReached, 25, [ENLIGHTENED]),
            (StatisticsId.DaysSurvived, 24, [BEGINNER]), (StatisticsId.DaysSurvived, 60, [BEGINNER, ADVANCED, MASTER_SURVIVOR]),
            (StatisticsId.ItemCreated, 99, [CRAFTSMAN, MAKER]), (StatisticsId.LootedTransportCargo, 9, []),
            (StatisticsId.LootedTransportCargo, 10, [LOOT_TRANSPORT_CARGO_10]), (StatisticsId.SharkKilled, 1, [KILLER_HUNTER]), (StatisticsId.None, 9, []),
        })
        {
            honours.ResetAllAchievements();
            Stats.UpdateStat(id, count);
            Assert.Equal(earned, Enum.GetValues<AchievementType>().Where(honours.HasEarned));
        }

        z_SaveStore.SaveDataAll();
        game.Crash();
        Assert.Equal((30, 99, 0), (Stats.GetValue(StatisticsId.FishCatch), Stats.GetValue(StatisticsId.ItemCreated), Stats.GetValue(StatisticsId.BuyTrades)));
        Stats.AddStat(StatisticsId.FishCatch, -5);
        Assert.Equal(25, Stats.GetValue(StatisticsId.FishCatch));
    }
}
