namespace Quorin.Tests;

public sealed class ItemTableTests
{
    [Fact]
    public void EveryKindButNoneHasARecord() =>
        Assert.Equal(Enum.GetValues<ItemType>().Where(item => item != ItemType.None), ItemTable.All.Select(item => item.itemType));

    [Fact]
    public void WhatCarriesDataOrWearsOutIsNeverStacked()
    {
        ItemType[] single =
        [
            .. DatabaseItem.TOOLS_ID, .. DatabaseItem.routeListPage, ItemType.CupFat, ItemType.Extinguisher, ItemType.Flyer,
            ItemType.IslandScannerSupplyPower, ItemType.IslandScannerSupplyPowerDischarged,
        ];
        Assert.All(single, item => Assert.Equal(1, ItemTable.Get(item).maxStack));
    }

    [Theory]
    [InlineData(ItemType.Planks, 20), InlineData(ItemType.Rope, 20), InlineData(ItemType.Seaweed, 10), InlineData(ItemType.Scrap, 10)]
    [InlineData(ItemType.CookedFish, 5), InlineData(ItemType.WaterBottle, 5), InlineData(ItemType.ThrowingAxe, 2), InlineData(ItemType.Bandage, 2)]
    [InlineData(ItemType.BowArrow_Level1, 2), InlineData(ItemType.BowArrow_Poison, 10), InlineData(ItemType.BankPaint, 10)]
    public void StartKitsAndHaulsFitIntoTheirCells(ItemType item, int atLeast) => Assert.InRange(ItemTable.Get(item).maxStack, atLeast, 998);

    [Fact]
    public void EveryOfferOfTheTraderHasAPriceAndACount() =>
        Assert.All(ItemTable.All.Where(item => item.canBuyTradeRaft), item =>
        {
            Assert.True(item.tradeInfo.price > 0 && item.tradeInfo.minCount > 0, item.ToString());
            Assert.True(item.tradeInfo.maxCount >= item.tradeInfo.minCount, item.ToString());
        });
}
