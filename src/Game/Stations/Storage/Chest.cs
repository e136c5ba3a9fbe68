namespace Quorin;

/// <summary>The contents of a storage piece: five lists in step, one entry a cell.</summary>
public partial class Chest : Component, IStation<StorageRecord>
{
    public List<int> IDs = [], conds = [], quants = [], stacks = [];
    public List<string?> data = [];
    public string humanName = "";

    /// <summary>How many cells the piece has. A record with more keeps the rest out of sight.</summary>
    public int cells;

    public void Load(StorageRecord record)
    {
        IDs = Filled(record.IDs, 0);
        conds = Filled(record.conds, 0);
        quants = Filled(record.quants, 0);
        stacks = Filled(record.stacks, 0);
        data = Filled(record.data, "");
        humanName = record.humanName ?? "";
    }

    public void Save(StorageRecord record)
    {
        record.IDs = IDs;
        record.conds = conds;
        record.quants = quants;
        record.stacks = stacks;
        record.data = data;
        record.humanName = humanName;
    }

    /// <summary>Writes the contents into the piece's own record.</summary>
    public void SaveData()
    {
        var piece = Object.InParents<BasePoolingBuilding>()!;
        foreach (StorageRecord record in BuildingFamilies.RecordsOf(piece.buildItemId, SaveLoadManager.Instance.SavingData))
            if (record.id == piece.id) Save(record);
    }

    public void Reset()
    {
        (IDs, conds, quants, stacks) = (Filled(null, 0), Filled(null, 0), Filled(null, 0), Filled(null, 0));
        data = Filled<string?>(null, "");
        humanName = "";
    }

    List<T> Filled<T>(List<T>? saved, T empty) =>
        [.. saved ?? [], .. Enumerable.Repeat(empty, Math.Max(0, cells - (saved?.Count ?? 0)))];
}

public sealed class BigChest : Chest;
public sealed class Commode : Chest;
public sealed class Nightstand : Chest;
public sealed class RefrigeratorChest : Chest;
