namespace Quorin;

/// <summary>Counts deeds.</summary>
public class StatsManager : SimpleSingleton<StatsManager>
{
    const string StatisticKey = "Saves/statistics?tag=stats&encrypt=true";

    Dictionary<StatisticsId, int> statistics = [];

    public void Init()
    {
        try
        {
            statistics = Storage.Files.Exists(StatisticKey) ? Json.Read<Dictionary<StatisticsId, int>>(Storage.Files.Load<string>(StatisticKey)) ?? [] : [];
        }
        catch (Exception problem) when (problem is InvalidDataException or Newtonsoft.Json.JsonException)
        {
            Log.Exception(problem, StatisticKey);
        }
        foreach (var id in Enum.GetValues<StatisticsId>()) statistics.TryAdd(id, 0);
    }

    public int GetValue(StatisticsId id) => statistics.GetValueOrDefault(id);
    public void AddStat(StatisticsId id, int addValue) => UpdateStat(id, GetValue(id) + addValue);
    public void UpdateStat(StatisticsId id, int value) => statistics[id] = value;

    public void Save() => Storage.Files.Save(StatisticKey, Json.Write(statistics));
    protected override void OnQuit() => Save();
}
