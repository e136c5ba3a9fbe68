namespace Quorin;

// The purse and the goods lie in different files, and the power may fail between the two. So one write takes the money and
// notes the goods; the note goes when their own file holds them. Handing over the same goods twice must change nothing.
public partial class MoneyManager
{
    static readonly Dictionary<string, Func<string[], bool>> keepers = new()
    {
        [GameManager.CreativeMode] = static _ => z_SaveStore.Attempt(static () => PrefsStore.SetBool(GameManager.CreativeMode, true)),
        [PlayerDraftController.Keeper] = PlayerDraftController.HandOver,
        [SaveLoadCustomizationManager.Keeper] = static ids => SaveLoadCustomizationManager.Instance.Own(ids),
    };

    bool isTrading;

    /// <param name="handOver">Stores the goods and tells whether they are safe.</param>
    public static void AddKeeper(string name, Func<string[], bool> handOver) => keepers[name] = handOver;

    public void Buy(Purchase purchase, int price, bool isPC = false, bool isPvP = false)
    {
        boughtGame.purchasesOnTheWay.Add(purchase);
        ClaimMoneyCommon(price, isPC, isPvP, invokeListener: true);
        DeliverWhatIsOnTheWay();
    }

    /// <summary>Shells against things of the world: both reach the disk in one moment, or neither does.</summary>
    public void Trade(Action exchange)
    {
        isTrading = true;
        try
        {
            exchange();
            if (SaveLoadManager.Instance.SaveAll(checkPlayedTime: false, splitToSameFrames: false)) return;
        }
        finally
        {
            isTrading = false;
        }
        // A guest's things are kept by the host.
        Save();
    }

    /// <summary>What the world has to write beside its own files.</summary>
    internal (string Key, string Text)? FileOfTrade
    {
        get
        {
            var key = FileName;
            SavableHelper.AddEncryptTagIfSupported(ref key, encryptData);
            return isTrading ? (key, Json.Write(boughtGame)) : null;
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
