namespace Quorin;

/// <summary>What a recipe takes and who may use it.</summary>
public abstract class Receipt
{
    public List<InputItem> inputs = [];
    public int minLevelRequired = 1;
    public bool needBlueprint;

    /// <summary>The blueprints that must all be learned.</summary>
    public List<ItemType> drafts = [];

    public UnlockDescriptionMessageType descriptionMessageType;
    public bool canBuyBlueprintMobile;

    /// <summary>The blueprint's price in pearls.</summary>
    public int priceUnlockedMobile;

    public abstract BaseItem GetOutputItem();

    public ItemType GetOutputItemType() => GetOutputItem().itemType;
    public Sprite GetOutputIcon() => GetOutputItem().icon;
    public bool CanBuyBlueprint() => needBlueprint && canBuyBlueprintMobile && priceUnlockedMobile > 0;

    /// <summary>Why the recipe is locked.</summary>
    public string GetLocalizedReceiptDescription() => descriptionMessageType switch
    {
        UnlockDescriptionMessageType.MinLevel => Texts.Get("ItemDatabase/LockBuild/MinLevelRequired", minLevelRequired),
        UnlockDescriptionMessageType.BuyTradeRaft => Texts.Get("ItemDatabase/LockBuild/BuyTrader"),
        UnlockDescriptionMessageType.CanBeFoundIsland => Texts.Get("ItemDatabase/LockBuild/CanBeFoundIsland"),
        UnlockDescriptionMessageType.BuyTradeRaftHolidayEvent => Texts.Get("ItemDatabase/LockBuild/BuyTrader/HolidayEvent"),
        UnlockDescriptionMessageType.CanBeFoundIslandHolidayEvent => Texts.Get("ItemDatabase/LockBuild/CanBeFoundIsland/HolidayEvent"),
        _ => "",
    };
}
