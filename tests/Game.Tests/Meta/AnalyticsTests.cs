using System.Globalization;

namespace Quorin.Tests;

public sealed class AnalyticsTests
{
    [Fact]
    public void FirstTimesAreToldOnceInTheLifeOfAnInstallation()
    {
        using var game = Playthrough.Start("""{"AnalyticsLog":true}""");
        var reports = RaroZuzizorar.Instance;
        reports.ReportOnDeadPlayer(7, 12, AbstractDamagable.DamageType.Shark);
        reports.ReportTutorialComplete(1, TutorialReportType.Begin, 14.9f);
        reports.ReportTutorialComplete(1, TutorialReportType.Begin, 15);
        reports.ReportFramerate(61.5f, 58.5f);
        for (var run = 0; run < 2; run++)
        {
            reports = RaroZuzizorar.Instance;
            reports.ReportBuyPearl("pearl_1", 10);
            reports.ReportPvPPlayerEndedFirstMatchOfDay();
            reports.ReportStartNewGame_Survival();
            game.Restart();
        }

        var told = File.ReadAllLines(Path.Combine(Storage.Folder, "analytics.log"));
        Assert.Contains("""{"name":"Deaths_25_11_2020","values":{"Shark":{"Days0007":{"Level12":""}}}}""", told);
        Assert.Contains("""{"name":"Tutorials by stage (complete)","values":{"Stage1-Begin":"00:00 - 00:15"}}""", told);
        Assert.Contains("""{"name":"Tutorials by stage (complete)","values":{"Stage1-Begin":"00:15 - 00:30"}}""", told);
        Assert.Contains("""{"name":"Performance","values":{"01:01 - 01:02":58.5}}""", told);
        Assert.Contains("""{"attribute":"pearl","value":20}""", told);
        foreach (var once in (string[])["\"First buy (package)\":{\"On day 0\"", "PlayerEndedFirstMatchOfDay", "FirstStartNewGame"])
            Assert.Single(told, line => line.Contains(once));
        Assert.True(RaroZuzizorar.Instance.IsPaidUser);
    }

    [Theory]
    [InlineData("en-US")]
    [InlineData("ru-RU")]
    [InlineData("th-TH")]
    public void TheDaysSinceTheFirstRunOutlastAChangeOfLanguage(string later)
    {
        var before = CultureInfo.CurrentCulture;
        using var game = Playthrough.Start("""{"AnalyticsLog":true}""");
        try
        {
            CultureInfo.CurrentCulture = new("de-DE");
            RaroZuzizorar.Instance.Data.dateFirstRun = Calendar.Write(DateTime.Now.AddDays(-40));
            CultureInfo.CurrentCulture = new(later);
            RaroZuzizorar.Instance.ReportCreativeUnlocked();
        }
        finally
        {
            CultureInfo.CurrentCulture = before;
        }
        Assert.Contains("\"On day 40\"", File.ReadAllText(Path.Combine(Storage.Folder, "analytics.log")));
    }
}
