namespace Quorin.Tests;

public sealed class ControlTableTests
{
    [Fact]
    public void EveryBindingWorksAKnownActionAndNoKeyDoesTwoThingsInOneCategory()
    {
        var actions = ControlTable.Actions.ToDictionary(a => a.Id);
        var categories = ControlTable.Categories.Select(c => c.Id).ToHashSet();
        Assert.All(ControlTable.Actions, a => Assert.Contains(a.Category, categories));
        Assert.All(ControlTable.Bindings, b => Assert.Equal(actions[b.ActionId].Category, b.Category));
        Assert.Empty(ControlTable.Bindings.GroupBy(b => (b.Category, b.Element)).Where(g => g.Count() > 1).Select(g => g.Key));
    }
}
