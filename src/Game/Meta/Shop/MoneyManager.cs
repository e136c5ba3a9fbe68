namespace Quorin;

/// <summary>The purse: pearls, shell pearls and doubloons, and what they bought for this device.</summary>
public class MoneyManager : SavableSingleton<MoneyManager>
{
    const string FileName = "Saves/money.save";

    public BoughtGame boughtGame = new();

    public static event Action<int>? PearlChanged;
    public static event Action<int>? ShellPearlChanged;
    public static event Action<int>? PvPDoubloonChanged;

    public void Init()
    {
        Load();
        initialized = true;
    }

    public override void Load()
    {
        boughtGame = ReadFile<BoughtGame>(FileName);
        if (boughtGame.boughtSaveSlots is not { Count: > 0 }) boughtGame.boughtSaveSlots = BoughtGame.FreeSaveSlots;
    }

    public bool HasMoney(int count) => boughtGame.Money >= count;
    public bool HasMoneyTrade(int count) => boughtGame.MoneyTrade >= count;
    public bool HasMoneyPvPDoubloon(int count) => boughtGame.MoneyPvPDoubloon >= count;

    public void AddMoney(int count, bool invokeListener) => Change(ref boughtGame.Money, count, invokeListener ? PearlChanged : null);
    public void ClaimMoney(int count, bool invokeListener) => AddMoney(-count, invokeListener);

    public void AddMoneyTrade(int count, bool invokeListener) =>
        Change(ref boughtGame.MoneyTrade, count, invokeListener ? ShellPearlChanged : null);

    public void ClaimMoneyTrade(int count, bool invokeListener) => AddMoneyTrade(-count, invokeListener);

    public void AddMoneyPvPDoubloon(int count, bool invokeListener) =>
        Change(ref boughtGame.MoneyPvPDoubloon, count, invokeListener ? PvPDoubloonChanged : null);

    public void ClaimMoneyPvPDoubloon(int count, bool invokeListener) => AddMoneyPvPDoubloon(-count, invokeListener);

    public int GetPriceSaveSlot() => 100;
    public bool IsBlockedSlot(int indexSlot) => !boughtGame.boughtSaveSlots.Contains(indexSlot);

    public void OnBoughtSaveSlot(int indexSlot, int price)
    {
        if (!IsBlockedSlot(indexSlot)) return;

        boughtGame.boughtSaveSlots.Add(indexSlot);
        ClaimMoney(price, true);
    }

    public bool IsBoughtSignalPack(int indexSlot) => boughtGame.boughtSignalPistolPacks.Contains(indexSlot);

    /// <summary>The balances live in the record itself, so there is nothing to bring in step.</summary>
    public void ConvertCurencies() { }

    protected override void SaveInternal(bool useTempFile) => WriteFile(useTempFile, Json.Write(boughtGame), FileName);

    void Change(ref int balance, int more, Action<int>? listeners)
    {
        balance += more;
        boughtGame.lastTransactionDate = DateTime.Now;
        listeners?.Invoke(balance);
        Save();
    }
}
