namespace Quorin;

// The counter where packs change hands. Pearls and goods reach the disk in one moment.
public partial class ShopManager
{
    const float SecondsOfPacking = 0.5f;

    /// <summary>Shown while a pack is being made ready.</summary>
    public SceneObject? loadingPurchase;

    ItemPackType offered;
    float timerPreloader;
    Action? afterPreloaderAction;

    static MoneyManager Purse => MoneyManager.Instance;
    static TopMessagingInfoController? Messages => TopMessagingInfoController.Instance;
    static bool HasLeftWorld => GameManager.Instance is { GameState: GameState.MainMenu } || SceneController.Instance is { IsChanging: true };

    public int GetPrice_UnlockedSlot() => 320;

    /// <summary>The pack that a recommendation led to.</summary>
    public void SetShopOfferPackGET(ItemPackType itemsPack) => offered = itemsPack;
    public void ResetShopOfferPackGET() => offered = ItemPackType.None;

    /// <summary>Whoever is short of pearls is led to some.</summary>
    public void Buy(ItemsPack pack)
    {
        if (Purse.HasMoney(pack.Price)) ShowPreloader(SecondsOfPacking, () => Sell(pack));
        else Purse.OfferPearls(pack.Price);
    }

    /// <summary>Takes the pearls for a pack. Callers see to it that there are enough.</summary>
    public void OnBuy(ItemPackType itemPackType, int price)
    {
        AudioManager.Instance?.PlayPurchase();
        RaroZuzizorar.Instance?.ReportBuyCustomProduct(itemPackType.ToString().ToLowerInvariant());
        Purse.ClaimMoney(price, true);
        Messages?.ShowMessage_Shop_ClaimPearl(price);
        if (offered == ItemPackType.None || offered != itemPackType) return;

        RaroZuzizorar.Instance?.ReportShopOfferBuy(itemPackType);
        ResetShopOfferPackGET();
    }

    /// <summary>Does something when the pack is ready. What was still waiting is forgotten, and nobody has paid for it.</summary>
    public void ShowPreloader(float time, Action completeAction)
    {
        (timerPreloader, afterPreloaderAction) = (time, completeAction);
        loadingPurchase.OrNull()?.Active = true;
    }

    protected override void OnFrame()
    {
        if (afterPreloaderAction is not { } ready || (timerPreloader -= Time.UnscaledDelta) > 0) return;

        afterPreloaderAction = null;
        loadingPurchase.OrNull()?.Active = false;
        ready();
    }

    void Sell(ItemsPack pack)
    {
        // The pearls may have gone elsewhere while it was packed, and the player may have left the bag that it was for, or died and lost it.
        if (Player.Instance is not { Stats.IsDead: false } player || !Purse.HasMoney(pack.Price) || HasLeftWorld) return;
        if (pack.IsPocket && !player.Inventory.CanBuyMoreSlots()) return;
        if (pack.HasToFit && !player.Inventory.HasFreeSpace(pack.PackItems.Select(static item => (item.ItemType, item.count))))
        {
            Messages?.ShowMessage_NotEnoughSpace();
            return;
        }

        Purse.Trade(() =>
        {
            HandOut(pack, player.Inventory);
            OnBuy(pack.itemPackType, pack.Price);
        });
        SaveLoadCustomizationManager.Instance?.SaveSafe();
    }

    void HandOut(ItemsPack pack, PlayerInventory bag)
    {
        switch (pack.itemPackType)
        {
            case ItemPackType.EXP_BOOST_2: Purse.Owe(Booster(2, SecondsOfADay)); break;
            case ItemPackType.EXP_BOOST_5: Purse.Owe(Booster(5, SecondsOfADay)); break;
            case ItemPackType.INVENTORY_SLOT_1: bag.UnlockInventorySlot(); break;
            case ItemPackType.INVENTORY_SLOT_10: bag.UnlockALlInventorySlot(); break;
            case ItemPackType.RANDOM_PACK:
                var drawn = pack.PackItems.GetRandom();
                bag.GiveItemPlayer(drawn.ItemType, drawn.count);
                break;
            default:
                foreach (var item in pack.PackItems) bag.GiveItemPlayer(item.ItemType, item.count);
                if (pack.itemPackType == ItemPackType.SIGNAL_PACK) Purse.OnBoughtSignalPack(SaveLoadManager.Instance.CurrentSaveSlot);
                break;
        }
    }
}
