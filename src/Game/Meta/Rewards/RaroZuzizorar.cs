using System.Globalization;

namespace Quorin;

/// <summary>The one place that reports what players do, in one vocabulary.</summary>
public partial class RaroZuzizorar : SavableSingleton<RaroZuzizorar>
{
    const string FileName = "Saves/RaroZuzizorar.json";

    public RaroZuzizorarData Data { get; private set; } = new();

    public bool IsNewUser
    {
        get => Data.isNewUser;
        set => Data.isNewUser = value;
    }

    public bool IsPaidUser => initialized && !Data.isFirstPaid;

    public void ChangePaidUser(bool value) => Data.isFirstPaid = !value;

    public void Init()
    {
        Load();
        Data.isFirstStartApp = false;
        initialized = true;
    }

    public override void Load() => Data = ReadFile<RaroZuzizorarData>(FileName);
    protected override void SaveInternal(bool useTempFile) => WriteFile(useTempFile, Json.Write(Data), FileName);

    public void ReportStartNewGame_Survival()
    {
        if (initialized && Data.isFirstStartNewGame) Report("StartNewGame", "FirstStartNewGame");
        else Report("StartNewGame");
        Data.isFirstStartNewGame = false;
    }

    public void ReportStartNewGame_Creative() => Report("StartNewGame", "Creative mode");
    public void ReportPlayerLevel(int level) => Report("Player levels", $"Level{level:D3}");

    public void ReportTutorialComplete(int stage, TutorialReportType type, float seconds) =>
        Report("Tutorials by stage (complete)", $"Stage{stage}-{type}", MyUtils.GetTimeIntervalString(seconds, 15));

    public void ReportNextDay(int days, int totalDays)
    {
        Report("Days", $"Days{days:D4}");
        Report("TotalDays", $"TotalDays{totalDays:D4}");
    }

    public void ReportTravelIslandStart(string islandType) => Report("Loading islands", islandType, "Start");
    public void ReportTravelIslandComplete(string islandType) => Report("Loading islands", islandType, "Complete");

    public void ReportTravelIslandError(string islandType, string errorMsg) =>
        Report("Loading islands", islandType, new Dictionary<string, object> { ["Errors"] = errorMsg });

    public void ReportOnDeadPlayer<TDamage>(int days, int level, TDamage damageType) where TDamage : struct, Enum => Report(
        "Deaths_25_11_2020", damageType.ToString(),
        new Dictionary<string, object> { [$"Days{days:D4}"] = new Dictionary<string, object> { [$"Level{level}"] = "" } });

    public void ReportBuyPearl(string productId, int count)
    {
        if (initialized) Data.totalGainedPeals += count;
        ReportBuyProduct(productId);
    }

    public void ReportBuyProduct(string productId)
    {
        Report("Purchase", productId);
        ReportIsFirstPaid();
    }

    public void ReportIsFirstPaid()
    {
        if (!initialized || !Data.isFirstPaid) return;

        Data.isFirstPaid = false;
        _ = DateTime.TryParse(Data.dateFirstRun, CultureInfo.CurrentCulture, out var firstRun);
        var days = Math.Max(0, (DateTime.Now - firstRun).Days);
        Report("Purchase", "First buy (package)", new Dictionary<string, object> { [$"On day {days}"] = "" });
    }

    public void ReportPvPMatchStarted(PvPMode mode) => Report("PvP", "MatchStarted", $"{mode}");
    public void ReportPvPMatchEnded(PvPMode mode) => Report("PvP", "MatchEnded", $"{mode}");
    public void ReportPvPDisconnectedPlayer(bool isAFK) => Report("PvP", "PlayerDisconnected", isAFK ? "AFK" : "Left");
    public void ReportPvPReconnectedPlayer() => Report("PvP", "PlayerReconnected");
    public void ReportPvPConnectedDuringMatch() => Report("PvP", "PlayerConnectedDuringMatch");
    public void ReportPvPKillWithWeapon<TDamage>(TDamage damageType) where TDamage : struct, Enum => Report("PvP", "KillWithWeapon", damageType.ToString());
    public void ReportPvPFirstMatch() => Report("PvP", "FirstMatch");
    public void ReportPvPPlayerGotProfileLevel(int level) => Report("PvP", "ProfileLevel", $"Level{level:D3}");

    public void ReportPvPPlayerEndedFirstMatchOfDay()
    {
        _ = DateTime.TryParse(Data.dateLastPvPMatchEnded, CultureInfo.InvariantCulture, out var last);
        if (last.Date == DateTime.UtcNow.Date) return;

        Data.dateLastPvPMatchEnded = DateTime.UtcNow.ToString(CultureInfo.InvariantCulture);
        Report("PvP", "FirstMatchOfDayEnded");
    }

    public void ReportCustomizationBuy(string itemId) => Report("Customization", "Buy", new Dictionary<string, object> { [itemId] = "" });
    public void ReportBuyCustomProduct(string productId) => Report("Purchase", productId);

    public void ReportPvPFirstEnter() => Report("PvP", "Audience", "FirstEnter");

    static void Report(string name, string? key = null, object? value = null) =>
        Platform.Analytics.Report(name, key is null ? new Dictionary<string, object>() : new Dictionary<string, object> { [key] = value ?? "" });
}
