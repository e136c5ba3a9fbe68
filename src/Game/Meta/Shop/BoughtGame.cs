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

    public static List<int> FreeSaveSlots => [0, 1];
}
