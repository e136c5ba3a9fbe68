using Newtonsoft.Json;

namespace Quorin;

/// <summary>The purse as it is stored.</summary>
public sealed class BoughtGame
{
    public int Money;
    public int BoughtAdditionalSlots;
    public int MoneyTrade;
    public int MoneyPvPDoubloon;
    public List<int> boughtSaveSlots = FreeSaveSlots;
    public bool boughtSignalPistolPack;
    public List<int> boughtSignalPistolPacks = [];
    public DateTime lastTransactionDate;

    /// <summary>Paid for, but perhaps not yet in the file that keeps it.</summary>
    public List<Purchase> purchasesOnTheWay = [];

    [JsonIgnore]
    public static List<int> FreeSaveSlots => [0, 1];
}
