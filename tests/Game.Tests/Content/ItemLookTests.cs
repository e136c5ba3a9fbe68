namespace Quorin.Tests;

public sealed class ItemLookTests
{
    [Fact]
    public void EveryKindOfItemHasAModelOfItsOwnThatIsNotTooFine()
    {
        var kinds = Enum.GetValues<ItemType>().Where(static item => item != ItemType.None).ToList();
        Assert.All(kinds, static item => Assert.InRange(ItemLooks.Get(item).Triangles.Length / 3, 8, 6000));
        Assert.All(kinds, static item => Assert.InRange(ItemLooks.Get(item).Radius, 0.02f, 5));
    }
}
