namespace Quorin.Tests;

public sealed class RecipeBadgeTests : ItemsTest
{
    readonly BuildingNotificationController badges = new SceneObject("Badges").Add<BuildingNotificationController>();

    [Fact]
    public void ANewRecipeKeepsItsBadgeUntilItIsLookedAt()
    {
        badges.AddKnowBuild(ItemType.Floor);
        foreach (var piece in new[] { ItemType.Floor, ItemType.Wall, ItemType.Wall, ItemType.Sofa }) badges.Register(piece);
        Assert.Equal((1, 1), (badges.CountNewBuildings(), badges.CountNewBlueprints()));

        badges.Unregister(ItemType.Wall);
        badges.Register(ItemType.Wall);
        Assert.False(badges.IsNewBuild(ItemType.Wall));

        badges.RemoveKnowBuild(ItemType.Wall);
        badges.Register(ItemType.Wall);
        Assert.True(badges.IsNewBuild(ItemType.Wall));
    }

    [Fact]
    public void EverySlotHasItsOwnBadges()
    {
        badges.GameStartedLoaded(1);
        badges.Register(ItemType.Wall);
        badges.Save();
        badges.GameStartedLoaded(2);
        Assert.False(badges.IsNewBuild(ItemType.Wall));
        badges.GameStartedLoaded(1);
        Assert.True(badges.IsNewBuild(ItemType.Wall));
    }
}
