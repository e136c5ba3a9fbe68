namespace Quorin;

// The purse and the goods lie in different files, and the power may fail between the two. So one write takes the money and
// notes the goods; the note goes when their own file holds them. Handing over the same goods twice must change nothing.
public partial class MoneyManager
{
    static readonly Dictionary<string, Func<string[], bool>> keepers = new()
    {
        [GameManager.CreativeMode] = static _ => z_SaveStore.Attempt(static () => PrefsStore.SetBool(GameManager.CreativeMode, true)),
        [PlayerDraftController.Keeper] = PlayerDraftController.HandOver,
        [ShopManager.Keeper] = ShopManager.HandOver,
        [SaveLoadCustomizationManager.Keeper] = static ids => SaveLoadCustomizationManager.Instance.Own(ids),
    };

    bool isTrading;
    IKeepsFiles[] tradingWith = [];

    /// <param name="handOver">Stores the goods and tells whether they are safe.</param>
    public static void AddKeeper(string name, Func<string[], bool> handOver) => keepers[name] = handOver;

    public void Buy(Purchase purchase, int price, bool isPC = false, bool isPvP = false)
    {
        boughtGame.purchasesOnTheWay.Add(purchase);
        ClaimMoneyCommon(price, isPC, isPvP, invokeListener: true);
        DeliverWhatIsOnTheWay();
    }

    /// <summary>Notes goods that somebody else keeps. They are handed over as soon as the note is safe.</summary>
    public void Owe(Purchase purchase) => boughtGame.purchasesOnTheWay.Add(purchase);

    /// <summary>Money against things of the world: both reach the disk in one moment, or neither does.</summary>
    /// <param name="alongside">Whose files have to change in the same moment.</param>
    public void Trade(Action exchange, params IKeepsFiles[] alongside)
    {
        (isTrading, tradingWith) = (true, alongside);
        try
        {
            exchange();
            var saves = SaveLoadManager.Instance;
            // A guest's things are kept by the host. But where the world should have been written and was not, nobody has paid yet either.
            if (!saves.SaveAll(checkPlayedTime: false, splitToSameFrames: false) && !saves.CanSaveWorldInfo())
                z_SaveStore.Attempt(() => Storage.Files.SaveTogether([.. FilesOfTrade]));
        }
        finally
        {
            (isTrading, tradingWith) = (false, []);
        }
        DeliverWhatIsOnTheWay();
    }

    /// <summary>What the world has to write beside its own files.</summary>
    internal IEnumerable<(string Key, string Text)> FilesOfTrade
    {
        get
        {
            if (!isTrading) return [];

            return [(SavableHelper.KeyOf(FileName, encryptData), Json.Write(boughtGame)), .. tradingWith.SelectMany(static other => other.Files)];
        }
    }

    /// <summary>Some goods wait for their world.</summary>
    void OnStateChanged(GameState state)
    {
        if (state == GameState.InGame) DeliverWhatIsOnTheWay();
    }

    void DeliverWhatIsOnTheWay()
    {
        if (boughtGame.purchasesOnTheWay.Count == 0) return;

        var delivered = boughtGame.purchasesOnTheWay.RemoveAll(
            static purchase => keepers.TryGetValue(purchase.Keeper, out var handOver) && handOver(purchase.Goods));
        if (delivered > 0) Save();
    }
}
