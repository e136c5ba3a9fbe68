namespace Quorin;

public sealed class GardenBoxController : Component, IStation<SBIGardenBox>
{
    public bool isBig, hasDirt;

    /// <summary>Seconds until the earth is dry.</summary>
    public float wetTimer;
    public GardenBoxCellModel[] cells = [];

    public GardenBoxCellModel[] GetModels() => [.. cells];

    public void Reset() => Load(new() { isBig = isBig });

    public void Load(SBIGardenBox record)
    {
        isBig = record.isBig;
        hasDirt = record.hasDirt;
        wetTimer = record.wetTimer;

        // The cells work on the record's own entries, so that it follows them between refreshes.
        for (var i = 0; i < cells.Length; i++) cells[i] = record.models?.ElementAtOrDefault(i) ?? new();
    }

    public void Save(SBIGardenBox record)
    {
        record.isBig = isBig;
        record.hasDirt = hasDirt;
        record.wetTimer = wetTimer;
        record.models = Saved.Keep(cells, record.models);
    }
}
