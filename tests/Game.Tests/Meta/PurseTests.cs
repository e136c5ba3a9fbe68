namespace Quorin.Tests;

public sealed class PurseTests
{
    static MoneyManager Purse => MoneyManager.Instance;

    [Fact]
    public void WhatWasPaidForArrivesAfterACrashAndOnlyOnce()
    {
        using var game = Playthrough.Start();
        Purse.AddMoney(300, true);
        var handedOver = 0;
        MoneyManager.AddKeeper("test", _ => ++handedOver > 1);
        Purse.Buy(new("test", ["hat"]), 100);

        game.Crash();
        Assert.Equal((200, 2), (Purse.boughtGame.Money, handedOver));
        game.Crash();
        Assert.Equal((200, 2), (Purse.boughtGame.Money, handedOver));
        Assert.Empty(game.Problems);
    }

    [Fact]
    public void ABlueprintIsLearnedInItsWorldEvenAfterACrash()
    {
        using var game = Playthrough.NewRaft();
        game.Run(0.2f);
        GameLoop.Quit();
        Purse.boughtGame.purchasesOnTheWay.Add(new("blueprints", ["0", nameof(ItemType.DraftSofa)]));
        Purse.Save();

        game.Crash();
        Assert.Single(Purse.boughtGame.purchasesOnTheWay);
        game.Continue();
        Assert.Empty(Purse.boughtGame.purchasesOnTheWay);
        game.Crash();
        game.Continue();
        Assert.Contains(ItemType.DraftSofa, game.Player.Stats.learnedDrafts);
        Assert.Empty(game.Problems);
    }

    [Fact]
    public void ATradeIsInTheBagAndInThePurseOrInNeither()
    {
        using var game = Playthrough.NewRaft();
        Purse.AddMoneyTrade(50, true);
        game.Run(0.2f);
        Purse.Trade(() =>
        {
            Purse.ClaimMoneyTrade(20, true);
            Assert.Equal(50, Json.Read<BoughtGame>(game.Files.Load<string>("Saves/money.save"))!.MoneyTrade);
            game.Player.Inventory.AddItem(ItemType.Scrap, 7, hotBarInclude: false);
        });

        game.Crash();
        game.Continue();
        Assert.Equal((30, 7), (Purse.boughtGame.MoneyTrade, game.Player.Inventory.GetCountAtInventory(ItemType.Scrap)));
        Assert.Empty(game.Problems);
    }

    [Fact]
    public void TheStoreOffersTheSmallestPackThatCoversWhatIsMissing()
    {
        using var game = Playthrough.Start();
        Purse.AddMoney(100, true);
        foreach (var (price, product) in new[] { (99, ""), (100, "pearl_1"), (150, "pearl_1"), (151, "pearl_2"), (2100, "pearl_5"), (2101, "") })
            Assert.Equal(product, Purse.GetPreferedProductId(price));

        Platform.Store.Buy("pearl_2");
        game.Run(0.5f);
        game.Click("Thank you!");
        Purse.OnBoughtPackComplete("nothing we know");
        Assert.Equal(200, Purse.boughtGame.Money);
        game.Crash();
        Assert.Equal(200, Purse.boughtGame.Money);
    }

    [Fact]
    public void OldPreferencesAreTakenOverWhenTheyHoldMore()
    {
        using var game = Playthrough.Start();
        Purse.AddMoney(300, true);
        PrefsStore.SetInt("money", 200);
        PrefsStore.SetInt("BUY_ADDITIONAL_SLOT", 4);
        game.Crash();
        Assert.Equal((300, 4, false), (Purse.boughtGame.Money, Purse.boughtGame.BoughtAdditionalSlots, PrefsStore.HasKey("money")));

        PrefsStore.SetInt("money", 500);
        game.Crash();
        Assert.Equal((500, false), (Purse.boughtGame.Money, PrefsStore.HasKey("money")));
    }
}
