namespace Quorin.Tests;

public sealed class DatabaseItemTests : ItemsTest
{
    [Fact]
    public void AFloorAlwaysGivesBackOnePlankAndNoRope()
    {
        for (var i = 0; i < 200; i++)
        {
            var (item, count) = Assert.Single(Catalogue.GetRemovableResources(BuildItemId.Floor));
            Assert.Equal((ItemType.Planks, 1), (item.itemType, count));
        }
    }

    [Theory]
    [InlineData(DamageItemType.None, ItemType.BucketFull, 0), InlineData(DamageItemType.Weak, ItemType.BucketFull, 6)]
    [InlineData(DamageItemType.Weak, ItemType.HammerDurable, 0), InlineData(DamageItemType.Normal, ItemType.HookWithRope, 2)]
    [InlineData(DamageItemType.Strong, ItemType.Bow, 20), InlineData(DamageItemType.Strong, ItemType.Knukle, 0)]
    public void ToolsWearAsTheWorldWills(DamageItemType rule, ItemType tool, int loss)
    {
        World.gameConfig!.DamageItemType = rule;
        Assert.Equal(loss, Catalogue.GetDamageForItem(tool));
    }

    [Theory]
    [InlineData(7, true), InlineData(6, false), InlineData(3, false)]
    public void AToolBreaksWhenNothingOfItIsLeft(int condition, bool survives)
    {
        var axe = Cell(ItemType.Axe, 1, condition);
        Catalogue.DamageItem(axe);
        Assert.Equal(survives, !axe.IsEmpty());
    }

    [Fact]
    public void RawFoodBecomesItsDish()
    {
        Assert.All(Catalogue.rawFoods, raw => Assert.Equal(raw, DatabaseItem.GetRawFoodType(DatabaseItem.GetCockedType(raw))));
        Assert.Equal((ItemType.None, 0f), (DatabaseItem.GetCockedType(ItemType.Planks), DatabaseItem.GetTimeCock(ItemType.Planks)));
        Assert.Equal((60f, 120f), (DatabaseItem.GetTimeCock(ItemType.RawFish), DatabaseItem.GetTimeCock(ItemType.RawShark)));
    }

    [Fact]
    public void ABlueprintIsLearnedOnceAndOpensItsRecipe()
    {
        var told = 0;
        PlayerDraftController.NewDraftItemAddHandler listen = () => told++;
        PlayerDraftController.NewDraftItemAdded += listen;
        var sofa = BuildingTable.All.Single(recipe => recipe.GetOutputItemType() == ItemType.Sofa);
        Assert.False(Catalogue.IsUnlockBuild(25, sofa));
        Assert.Contains(ItemTable.Get(ItemType.DraftSofa), Catalogue.GetTradeRaftItems());

        var drafts = Owner.PlayerDraftController;
        Assert.True(drafts.TryLearnDraft(ItemType.DraftSofa));
        Assert.False(drafts.TryLearnDraft(ItemType.DraftSofa));
        Assert.False(drafts.TryLearnDraft(ItemType.Planks));
        PlayerDraftController.NewDraftItemAdded -= listen;

        Assert.Equal(1, told);
        Assert.True(Catalogue.IsUnlockBuild(sofa.minLevelRequired, sofa));
        Assert.False(Catalogue.IsUnlockBuild(sofa.minLevelRequired - 1, sofa));
        Assert.DoesNotContain(ItemTable.Get(ItemType.DraftSofa), Catalogue.GetTradeRaftItems());
    }
}
