namespace Quorin;

// Questions that belong to no window of their own. They remember what the player was doing and give it back silently.
public partial class BaseUIManager
{
    const string GiftPreference = "giveExpBoost", GiftMultiplierPreference = "giveExpBoostMult";
    const int SecondsOfADay = 86400;

    static GameManager Game => GameManager.Instance;

    public BasePuzzleWindow? GetPuzzleWindow(ChestPuzzleType chestPuzzleType) => chestPuzzleType switch
    {
        ChestPuzzleType.BarelyBreak => UnlockChestBarelyBreakWindow,
        ChestPuzzleType.JigsawRing => JigsawPuzzleGameWindow,
        ChestPuzzleType.OneLine => OneLinePuzzleGameWindow,
        _ => null,
    };

    public void Show_NotEnoughShellPearl()
    {
        if (!shopWindow.HasLook)
        {
            TopMessagingInfoController.Instance.OrNull()?.ShowMessage(Texts.Get("TopMessages/NotEnoughShells"));
            return;
        }
        Game.GameState = GameState.DialogWindow;
        notEnoughShellWindow.OpenWindow(
            () =>
            {
                AudioManager.Instance.PlayUIClick();
                Game.GameState = GameState.Shop;
                shopWindow.OpenWindow(ShopWindow.ShopPage.ExchangePearls);
            },
            () => GoBackTo(GameState.InGame));
    }

    protected override void OnStarted()
    {
        IndicatorController.SharkAttackIndicator.IsActive = false;
        if (ChristmasManager.Instance is { IsActiveEvent: true } christmas) christmas.UnlockFreeCustomizations();
        if (PrefsStore.HasKey(GiftPreference)) OfferBooster();
        else OfferHalloweenGift(Game.GameState);
    }

    void OfferBooster()
    {
        var before = Game.GameState;
        var multiplier = PrefsStore.GetInt(GiftMultiplierPreference, 2);
        Game.GameState = GameState.GiftUser;
        GiftExpBoosterWindow.OpenWindow(multiplier,
            () =>
            {
                AudioManager.Instance.PlayUIClick();
                ShopManager.Instance.SetExpirienceMultiplayer(multiplier, SecondsOfADay);
                if (!OfferHalloweenGift(before)) Game.GameState = before;
            },
            () => GoBackTo(before));
        PrefsStore.DeleteKey(GiftPreference);
        PrefsStore.DeleteKey(GiftMultiplierPreference);
    }

    bool OfferHalloweenGift(GameState before)
    {
        if (HalloweenManager.Instance is not { CanShowGiftWindow: true } halloween) return false;

        Game.GameState = GameState.GiftUser;
        HalloweenGiftWindow.OpenWindow(TakeGift, TakeGift);
        return true;

        void TakeGift()
        {
            GoBackTo(before);
            halloween.OnTakeHalloweenGift();
        }
    }

    static void GoBackTo(GameState state)
    {
        AudioManager.Instance.PlayUIClick();
        Game.GameState = state;
    }
}
